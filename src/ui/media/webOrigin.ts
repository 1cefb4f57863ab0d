/** Scheme, host and port of an address; nothing for what has none. */
export function originOf(address: string): string | undefined {
  try {
    const { origin } = new URL(address);
    return origin === 'null' ? undefined : origin;
  } catch {
    return undefined;
  }
}

/**
 * Only equal origins are the same place: an address that merely begins like the allowed one may be anybody's, and would
 * get the carer's token.
 */
export function isAllowedPage(address: string, allowedOrigin: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && origin === originOf(allowedOrigin);
}

/** Runs the script in pages of the allowed origin alone, wherever a redirect may have led. */
export function guardScript(script: string, allowedOrigin: string): string {
  return `if (window.location.origin === ${JSON.stringify(originOf(allowedOrigin) ?? '')}) { ${script}\n} true;`;
}
