/*
 * Joins the request tables of the services into one list of routes and hands a call to the first
 * route whose method and path match. The server asks isServicePath first, to tell service requests
 * from files of the web app, and then calls `handle`. Handlers for signed-in callers are wrapped
 * so that signIn turns the plain call into a signed-in one before they run.
 */
import { type Call, invalid, isIsoTime, Refusal, type Service } from './http';
import { collect } from './services/collect';
import { careLog } from './services/careLog';
import { carePlan, documents } from './services/carePlan';
import { flags, latestVersion } from './services/flags';
import { health } from './services/health';
import { messages } from './services/messages';
import { oauth } from './services/oauth';
import { agencies, people } from './services/people';
import { recipients } from './services/recipients';
import { shifts } from './services/shifts';
import { singleSignOn } from './services/singleSignOn';
import { tasks } from './services/tasks';
import { objectStore, photos, profilePictures } from './services/uploads';
import { visits } from './services/visits';
import { symptomChecker, timesheets, workforce } from './services/webPages';
import { signIn } from './tokens';

/** Every service that the sandbox stands in for. A new file under services/ is added here. */
const services: Service[] = [
  health,
  oauth,
  singleSignOn,
  people,
  agencies,
  recipients,
  visits,
  tasks,
  collect,
  photos,
  profilePictures,
  objectStore,
  carePlan,
  documents,
  careLog,
  shifts,
  messages,
  flags,
  latestVersion,
  timesheets,
  workforce,
  symptomChecker,
];

interface Route {
  method: string;
  path: RegExp;
  handle: (call: Call) => unknown;
  /** The services demand the headers that the app's client sends with every call. */
  needsClientTime: boolean;
}

/**
 * Order counts, as the first match wins: services as listed above, and within one its open
 * requests, then the signed-in ones, then those for inactive accounts too.
 */
const routes: Route[] = services.flatMap(({ prefix, open, signedIn, signedInOrInactive }) => {
  const route = (key: string, handle: Route['handle'], needsClientTime: boolean): Route => {
    const [method = '', path = ''] = key.split(' ');
    // "/core/x" with "/:id/files" becomes "/core/x/(?<id>[^/]+)/files", so a parameter fills
    // exactly one segment. A name used twice in a path would throw while the module loads.
    const pattern = (prefix + path).replace(/:(\w+)/g, '(?<$1>[^/]+)');
    return { method, path: new RegExp(`^${pattern}$`), handle, needsClientTime };
  };
  return [
    ...Object.entries(open ?? {}).map(([key, handle]) => route(key, handle, false)),
    ...Object.entries(signedIn ?? {}).map(([key, handle]) =>
      route(key, (call) => handle(signIn(call, false)), true),
    ),
    ...Object.entries(signedInOrInactive ?? {}).map(([key, handle]) =>
      route(key, (call) => handle(signIn(call, true)), true),
    ),
  ];
});

/**
 * The added slash keeps "/core/a" from claiming "/core/ab".
 */
export const isServicePath = (path: string): boolean =>
  services.some(({ prefix }) => path === prefix || path.startsWith(`${prefix}/`));

export const handle = (method: string, path: string, call: Omit<Call, 'params'>): unknown => {
  for (const route of routes) {
    const match = route.method === method ? route.path.exec(path) : null;
    if (!match) continue;
    // Checked before the route's handler signs the caller in, so a missing header gives 400
    // whatever the token.
    if (route.needsClientTime && !isIsoTime(call.headers['x-orvane-client-time'])) {
      throw invalid('the header "X-Orvane-Client-Time" must be an ISO 8601 time with an offset');
    }
    // Decoded only after the match: "a%2Fb" counts as one segment and reaches the handler as
    // "a/b".
    const params = Object.fromEntries(
      Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]),
    );
    return route.handle({ ...call, params });
  }
  // A known path with another method ends here too.
  throw new Refusal(404, 'unknown_request', 'The sandbox does not serve this request');
};
