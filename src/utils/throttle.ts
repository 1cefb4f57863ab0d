/** Runs at once, then at most once per wait: calls during a wait give one more run at its end. */
export function throttle(run: () => void, waitInMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWanted = false;
  const start = () => {
    isWanted = false;
    timer = setTimeout(() => {
      timer = undefined;
      if (isWanted) start();
    }, waitInMs);
    run();
  };
  return {
    call: () => {
      if (timer) isWanted = true;
      else start();
    },
    cancel: () => {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}
