import { isObject } from './isObject';

interface TokenClaims {
  /** Seconds since 1970. */
  exp?: number;
  /** Separated by blanks. */
  scope?: string;
}

/** Reads a JSON Web Token without checking its signature; nothing when the text is not one. */
export function decodeToken(token: string | undefined): TokenClaims | undefined {
  const payload = token?.split('.')[1];
  if (!payload) return undefined;
  try {
    const base64 = payload.replace(/-/g, '+').replace(/_/g, '/');
    const claims: unknown = JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')));
    return isObject(claims) ? claims : undefined;
  } catch {
    return undefined;
  }
}
