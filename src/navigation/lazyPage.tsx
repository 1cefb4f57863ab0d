import { lazy, useState, type ComponentType } from 'react';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each page names its own route parameters
type Page = ComponentType<any>;

const toFetch: (() => Promise<unknown>)[] = [];

/**
 * A page that is fetched when it is first opened, unless it was fetched ahead. One that is there already shows at once;
 * React keeps a page that it had to wait for back for another 300 ms.
 */
export function lazyPage(load: () => Promise<{ default: Page }>): Page {
  let fetched: Page | undefined;
  const fetchPage = async () => {
    const module = await load();
    fetched = module.default;
    return module;
  };
  const LazyPage = lazy(fetchPage);
  toFetch.push(fetchPage);
  return function PageOnceFetched(props: object) {
    const [Shown] = useState(() => fetched ?? LazyPage);
    return <Shown {...props} />;
  };
}

const pauseInMs = 100;
const pause = () => new Promise((resolve) => setTimeout(resolve, pauseInMs));

/** Fetches the other pages one by one, so that the app stays free to answer. */
export async function fetchPagesAhead(): Promise<void> {
  while (toFetch.length) {
    await pause();
    await toFetch
      .shift()?.()
      .catch(() => undefined); // Tried again when it is opened.
  }
}
