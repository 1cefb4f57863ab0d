import { createElement } from 'react';

let parts: typeof import('./laterParts') | undefined;

/** What the sign-in page can do without. */
export const fetchLaterParts = async () => (parts ??= await import('./laterParts'));

/** The signed-in app. Signing in takes the workers, so it has been fetched by then. */
export const HomeScreen = () => (parts ? createElement(parts.getHomeScreen()) : null);
