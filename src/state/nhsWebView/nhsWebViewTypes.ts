export type NhsWebViewState = Record<string, unknown>;
