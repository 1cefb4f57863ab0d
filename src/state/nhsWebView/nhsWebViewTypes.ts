/** Never stored or reported: the address of the symptom checker holds the token. */
export interface NhsWebViewState {
  /** The checker can't be shown. */
  error: boolean;
  /** The token is being checked or renewed. */
  loading: boolean;
  /** The page that shows. */
  location?: string;
  /** Of the answers that are being given. */
  assessment_id?: string;
  token?: string;
}
