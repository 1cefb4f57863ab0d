import type { SettingType } from '@/domain/settings';

export interface CareRecipientSetting {
  type: SettingType;
  /** What it is depends on the type. */
  value: unknown;
}

/** By client. */
export type CareRecipientSettingsState = Partial<Record<string, CareRecipientSetting[]>>;
