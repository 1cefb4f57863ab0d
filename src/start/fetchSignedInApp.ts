import { createElement } from 'react';

let app: typeof import('./signedInApp') | undefined;

/** What the sign-in page can do without: in the browser a file of its own. */
export const fetchSignedInApp = async () => (app ??= await import('./signedInApp'));

/** Signing in takes the workers, so it has been fetched by then. */
export const HomeScreen = () => (app ? createElement(app.getHomeScreen()) : null);
