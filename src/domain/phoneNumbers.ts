export interface Reachable {
  /** Digits without "+". */
  country_code?: string | null;
  /** National digits. */
  phone_number?: string | null;
}

export const internationalNumber = ({ country_code, phone_number }: Reachable): string =>
  `+${country_code ?? ''}${phone_number ?? ''}`;
