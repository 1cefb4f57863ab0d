/*
 * Names the kinds of file, as constants and as a type made from their values.
 */
import type { ValueOf } from '@/utils/ValueOf';

export const FileType = {
  DNAR_FORM: 'dnar_form',
  CARE_PLAN_OTHER: 'care_plan_other',
  VISIT_MEDIA: 'visit_media',
  CARE_RECIPIENT_PROFILE_IMAGE: 'care_recipient_profile_image',
  AGENCY_LOGO: 'agency_logo',
} as const;
export type FileType = ValueOf<typeof FileType>;
