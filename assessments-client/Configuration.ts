type Text = string | undefined;

const json = /^(application\/json|[^;/ \t]+\/[^;/ \t]+\+json)[ \t]*(;.*)?$/i;

/** How the service is called. Credentials are only carried: they reach the service as headers of the options. */
export class Configuration {
  apiKey?: unknown;
  username?: string;
  password?: string;
  accessToken?: unknown;
  /** The service's address. It wins over every other one. */
  basePath?: string;
  /** Part of every request. */
  baseOptions?: Record<string, unknown>;
  formDataCtor?: new () => unknown;

  constructor(settings: Partial<Configuration> = {}) {
    Object.assign(this, settings);
  }

  /** Whether a body of this content type is written as JSON. */
  isJsonMime(mime: Text): boolean {
    return !!mime && (json.test(mime) || mime.toLowerCase() === 'application/json-patch+json');
  }
}
