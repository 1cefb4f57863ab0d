interface Route {
  key: string;
  name: string;
  state?: Stack;
}
interface Stack {
  key: string;
  index?: number;
  routes: Route[];
  routeNames: string[];
}
interface Navigation {
  getRootState(): Stack | undefined;
  dispatch(action: object): void;
}
interface Fiber {
  ref?: { current?: Partial<Navigation> | null } | null;
  child?: Fiber;
  sibling?: Fiber;
}

interface Page {
  /** The routes that lead to it, with "/" between them. */
  path: string;
  /** Not every page opens at any time. */
  isOpen: boolean;
  /** What it shows, or tells whoever can't see it. */
  texts: string[];
}

/**
 * Runs in the signed-in app: opens every route of every stack, one after the other. Each gets all the parameters, with its
 * own laid over them.
 */
export async function readEveryPage([params, own]: [object, Record<string, object>]): Promise<Page[]> {
  const root = document.getElementById('root') as unknown as Record<string, Fiber>;
  function findNavigation(fiber?: Fiber): Navigation | undefined {
    for (let one = fiber; one; one = one.sibling) {
      if (one.ref?.current?.getRootState) return one.ref.current as Navigation;
      const found = findNavigation(one.child);
      if (found) return found;
    }
    return undefined;
  }
  const container = Object.keys(root).find((key) => key.startsWith('__reactContainer'))!;
  const navigation = findNavigation(root[container])!;
  const paths: string[][] = [];
  const pages: Page[] = [];
  const getApp = () => {
    const app = navigation.getRootState()?.routes.find(({ name }) => name === 'App')?.state;
    if (!app) throw new Error(`The app ended at ${paths[pages.length]?.join('/')}`);
    return app;
  };
  const topOf = ({ routes, index = routes.length - 1 }: Stack) => routes[index]!;

  /** Until nothing has changed for a moment; what turns changes for ever. */
  const comeToRest = () =>
    new Promise<void>((resolve) => {
      let timer = setTimeout(resolve, 50);
      const observer = new MutationObserver(() => {
        clearTimeout(timer);
        timer = setTimeout(resolve, 50);
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
      setTimeout(() => {
        observer.disconnect();
        resolve();
      }, 1000);
    });

  paths.push(...getApp().routeNames.map((name) => [name]));
  for (const path of paths) {
    const [name = '', ...inner] = path;
    const all = { ...params, ...own[name] };
    const nested = inner.reduceRight<object>((within, screen) => ({ ...all, screen, params: within }), all);
    const before = topOf(getApp()).key;
    const routes = [{ name: 'Home' }, { name, params: nested }];
    navigation.dispatch({ type: 'RESET', target: getApp().key, payload: { index: 1, routes } });
    await comeToRest();
    if (topOf(getApp()).key === before) {
      // A form that holds something asks first.
      document.querySelector<HTMLElement>('[data-testid=popup-confirm]')?.click();
      await comeToRest();
    }

    let stack: Stack | undefined = getApp();
    const isOpen = path.every((screen) => {
      const top = stack && topOf(stack);
      stack = top?.state;
      return top?.name === screen;
    });
    if (isOpen && stack) {
      const first = topOf(stack).name;
      const others = (stack as Stack).routeNames?.filter((screen) => screen !== first) ?? [];
      paths.push(...others.map((screen) => [...path, screen]));
    }
    const attributes = ['aria-label', 'aria-valuetext', 'placeholder'].flatMap((attribute) =>
      Array.from(document.querySelectorAll(`[${attribute}]`), (element) => element.getAttribute(attribute)!),
    );
    const texts = [...document.body.innerText.split('\n'), ...attributes].map((text) => text.trim());
    pages.push({ path: path.join('/'), isOpen, texts: texts.filter(Boolean) });
  }
  return pages;
}
