import type { ComponentType } from 'react';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each page names its own route parameters
type Page = ComponentType<any>;

/** A page whose code runs when it is first opened. */
export function lazyPage(load: () => { default: Page }): Page {
  return function PageOnceOpened(props: object) {
    const { default: Shown } = load();
    return <Shown {...props} />;
  };
}
