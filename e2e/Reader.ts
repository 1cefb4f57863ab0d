import type { CDPSession, Page } from '@playwright/test';
import { expect } from './fixtures';

interface Told {
  value?: unknown;
}
interface Node {
  role?: Told;
  name?: Told;
  value?: Told;
  properties?: { name: string; value: Told }[];
}

/** Runs in the page: keeps what live regions say. */
function listen() {
  const news: string[] = [];
  Object.assign(window, { news });
  const live = '[aria-live]:not([aria-live=off]), [role=alert], [role=status]';
  const said = new WeakMap<Element, string>();
  new MutationObserver(() => {
    document.querySelectorAll<HTMLElement>(live).forEach((region) => {
      const text = region.innerText.replace(/\s+/g, ' ').trim();
      if (text && said.get(region) !== text) news.push(text);
      said.set(region, text);
    });
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

/** Runs in the page: the dialog or group around what has the focus. */
function findGroup() {
  const group = document.activeElement?.parentElement?.closest(
    '[role=dialog], [role=radiogroup], [role=group]',
  );
  return group ? `${group.getAttribute('aria-label')}, ${group.role}: ` : '';
}

/** Runs in the page: whether this was read out, which counts once. */
function takeNews(expected: string) {
  const { news } = window as unknown as { news: string[] };
  const place = news.indexOf(expected);
  news.splice(0, place + 1);
  return place >= 0;
}

const patternOf = (heard: string) =>
  new RegExp(`^${heard.replace(/[^\w\s…]/g, '\\$&').replaceAll('…', '.*')}$`, 's');

const states = ['checked', 'pressed', 'selected', 'expanded', 'disabled', 'invalid'];
const mostStops = 40;

/** A carer with a keyboard and a screen reader, who never looks. */
export class Reader {
  private group = '';

  private constructor(
    private readonly page: Page,
    private readonly browser: CDPSession,
  ) {}

  static async begin(page: Page) {
    await page.evaluate(listen);
    return new Reader(page, await page.context().newCDPSession(page));
  }

  /** What the browser tells a reader of the place that has the focus: name, role, value and states. */
  private async place(): Promise<string> {
    const { result } = await this.browser.send('Runtime.evaluate', { expression: 'document.activeElement' });
    const { nodes } = await this.browser.send('Accessibility.getPartialAXTree', {
      objectId: result.objectId,
      fetchRelatives: false,
    });
    const { name, role, value, properties = [] } = nodes[0] as Node;
    const inForce = properties.filter(
      (state) => states.includes(state.name) && ![false, 'false'].includes(state.value.value as string),
    );
    return [name?.value, role?.value, value?.value, ...inForce.map((state) => state.name)]
      .filter(Boolean)
      .join(', ');
  }

  /** A group is named when the focus comes into it. */
  private async hear(): Promise<string> {
    const [place, group] = [await this.place(), await this.page.evaluate(findGroup)];
    return group === this.group ? place : group + place;
  }

  private async hears(expected: string) {
    await expect.poll(() => this.hear()).toMatch(patternOf(expected));
    this.group = await this.page.evaluate(findGroup);
  }

  /** Presses Tab until it hears this, and passes nothing without a name. */
  private async tabTo(expected: string) {
    const passed: string[] = [];
    do {
      await this.page.keyboard.press('Tab');
      passed.push(await this.hear());
      expect(passed.at(-1), 'Every stop has a name').toMatch(/., |^none$/);
      expect(passed.length, `"${expected}" is not among "${passed.join('", "')}"`).toBeLessThan(mostStops);
    } while (!patternOf(expected).test(passed.at(-1)!));
    await this.hears(expected);
  }

  private hearsNews = (expected: string) =>
    expect.poll(() => this.page.evaluate(takeNews, expected), `"${expected}" is read out`).toBe(true);

  /**
   * Follows lines of two columns: a key, or a text in quotes, and what is heard then, where "…" stands for anything.
   * `Tab…` is pressed as often as it takes; `news` is read out wherever the focus is.
   */
  async follow(script: string) {
    for (const [, key = '', text, heard = ''] of script.matchAll(/^ *("(.*?)"|\S+) +(.+)$/gm)) {
      if (key === 'news') await this.hearsNews(heard);
      else if (key === 'Tab…') await this.tabTo(heard);
      else {
        if (text) await this.page.keyboard.type(text);
        else await this.page.keyboard.press(key);
        await this.hears(heard);
      }
    }
  }
}
