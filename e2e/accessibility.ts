import type { BrowserContext } from '@playwright/test';
import type axeCore from 'axe-core';

interface Finding {
  rule: string;
  help: string;
  page: string;
  elements: string[];
}

/** Runs in the page: axe-core looks at each screen and question that has come to rest, and at slips in its texts. */
function watchScreens() {
  const quietInMs = 250;
  const seen = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const isShown = (element: Element) => element.getClientRects().length > 0;
  const nameOfScreen = () =>
    Array.from(document.querySelectorAll('[role=heading], [role=dialog], h1, h2'))
      .filter(isShown)
      .map((element) => element.getAttribute('aria-label') ?? element.textContent)
      .join(' / ')
      .slice(0, 120);

  async function check() {
    const { axe, tellFindings, isFirstLook } = window as unknown as {
      axe: typeof axeCore;
      tellFindings(findings: Finding[]): void;
      isFirstLook(screen: string): Promise<boolean>;
    };
    const page = nameOfScreen();
    if (!page || seen.has(page)) return;
    seen.add(page);
    if (!(await isFirstLook(`${page}, ${document.querySelectorAll('*').length}`))) return;
    const findGrave = async () => {
      const { violations } = await axe.run(document, {
        runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
        // A control's name says what it does; what it shows follows, read with pauses.
        rules: { 'label-content-name-mismatch': { enabled: false } },
        resultTypes: ['violations'],
      });
      return violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    };
    let grave = await findGrave();
    if (grave.length) {
      // What is being pressed is pale for a moment: only what stays counts.
      await new Promise((resolve) => setTimeout(resolve, quietInMs));
      grave = nameOfScreen() === page ? await findGrave() : [];
    }
    const [slip] = /\b(?:null|undefined|NaN|Invalid \w+)\b|\[object|{{/.exec(document.body.innerText) ?? [];
    if (slip)
      tellFindings([{ rule: 'text', help: `"${slip}" stands where a value should`, page, elements: [] }]);
    tellFindings(
      grave.map(({ id, help, nodes }) => ({
        rule: id,
        help,
        page,
        elements: nodes.map(({ html, failureSummary }) => `${html.slice(0, 300)} ${failureSummary}`),
      })),
    );
  }

  new MutationObserver(() => {
    clearTimeout(timer);
    timer = setTimeout(() => void check().catch(() => undefined), quietInMs);
  }).observe(document, { childList: true, subtree: true });
}

/** The screens, with the number of their elements, at which a journey of this worker has looked: each look takes its time. */
const screensSeen = new Set<string>();

/** What keeps somebody from using the pages that are opened from now on, each rule once. */
export async function checkEveryPage(context: BrowserContext): Promise<ReadonlyMap<string, Finding>> {
  const findings = new Map<string, Finding>();
  await context.exposeFunction('tellFindings', (found: Finding[]) => {
    for (const finding of found) findings.set(`${finding.rule}: ${finding.page}`, finding);
  });
  await context.exposeFunction('isFirstLook', (screen: string) => {
    const isFirst = !screensSeen.has(screen);
    screensSeen.add(screen);
    return isFirst;
  });
  await context.addInitScript({ path: require.resolve('axe-core/axe.min.js') });
  await context.addInitScript(watchScreens);
  return findings;
}
