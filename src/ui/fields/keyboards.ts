import { Platform, type KeyboardTypeOptions } from 'react-native';

export type KeyboardType = 'default' | 'email' | 'number' | 'phone' | 'decimal' | 'digits';

/** Android's decimal keypad offers one separator only, which may be the wrong one for the carer's language. */
export const keyboards: Record<KeyboardType, KeyboardTypeOptions> = {
  default: 'default',
  email: 'email-address',
  number: 'phone-pad',
  phone: 'phone-pad',
  // The only one of these on which Android hides what is secret.
  digits: 'number-pad',
  decimal: Platform.OS === 'android' ? 'phone-pad' : 'decimal-pad',
};
