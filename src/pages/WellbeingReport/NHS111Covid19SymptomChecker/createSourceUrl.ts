import { buildQuery } from '@/services/requests/http';
import { startSymptomCheckerEndpoint } from '@/state/nhsWebView/nhsWebViewSelectors';

interface Fields {
  care_recipient_id?: string;
  caregiver_id?: string;
  assessment_id?: string;
  visit_id?: string;
  token?: string;
}

/** Where the checker begins. It asks for the token in its address, so that must reach no log and no report. */
export function createSourceUrl(baseUrl: string, fields: Fields): string {
  const known = Object.entries(fields).filter((field): field is [string, string] => !!field[1]);
  return `${baseUrl}${startSymptomCheckerEndpoint}?${buildQuery(Object.fromEntries(known))}`;
}
