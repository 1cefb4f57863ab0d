/*
 * A setting may be absent or null, so readers handle both.
 */
import type { UserSettingType } from '@/domain/settings';

export type UserSettingsState = Partial<Record<UserSettingType, string | number | null>>;
