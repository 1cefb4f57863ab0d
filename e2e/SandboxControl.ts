import type { RecordedRequest, Rule } from '../sandbox/control';
import type { CollectedEvent, World } from '../sandbox/world';
import type { WorldName } from '../sandbox/worlds/buildWorld';

type Patch<T> = T extends object ? { [Key in keyof T]?: Patch<T[Key]> | null } : T;

/** What a test may ask and tell the web services. */
export class SandboxControl {
  constructor(readonly url: string) {}

  /** With `now` (ISO 8601) the world is laid around that moment. Set the phone's clock to the same: `phone.context.clock`. */
  reset = (world: WorldName, now?: string) => this.send('POST', 'reset', { world, now });
  world = (): Promise<World> => this.send('GET', 'world');
  change = (patch: Patch<World>) => this.send('PATCH', 'world', patch);

  /** From now on requests to `path` are answered by this rule. */
  rule = (rule: Rule) => this.send('POST', 'rules', rule);
  /** Ends all rules and lets held requests go on. */
  release = () => this.send('DELETE', 'rules');

  /** Requests so far whose path matches this regular expression, the oldest first. */
  requests = (path = ''): Promise<RecordedRequest[]> =>
    this.send('GET', `requests?path=${encodeURIComponent(path)}`);
  /** Care events that were accepted, in the order of their arrival, and the ids of those that came again. */
  events = (): Promise<{ events: CollectedEvent[]; repeated: string[] }> => this.send('GET', 'events');

  /** The sign-in code that was texted to a phone number. */
  code = async (phoneNumber: string): Promise<string> => {
    const { code } = await this.send('GET', `code?phone=${encodeURIComponent(phoneNumber)}`);
    return code;
  };

  private async send(method: string, path: string, body?: unknown) {
    const response = await fetch(`${this.url}/_control/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`The sandbox refused ${method} ${path}: ${response.status} ${text}`);
    return text ? JSON.parse(text) : undefined;
  }
}
