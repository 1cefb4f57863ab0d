let open: () => void;
const firstScreen = new Promise<void>((resolve) => (open = resolve));

/** The carer has something to look at: now may load what nobody waits for. */
export const firstScreenShown = () => open();

/** Gives the client a task once it is there; tasks are done in the order of the calls. */
export type Tell<Client> = <Result>(task: (client: Client) => Result | Promise<Result>) => Promise<Result>;

/**
 * A vendor's client: nothing of it is there without its key. It loads after the first screen, or as soon as `needed`
 * resolves.
 */
export function lateClient<Client>(
  key: unknown,
  load: () => Promise<Client>,
  needed: Promise<void> = firstScreen,
): Tell<Client> | undefined {
  if (!key) return undefined;
  const client = Promise.race([firstScreen, needed]).then(load);
  client.catch(() => undefined);
  return async (task) => task(await client);
}
