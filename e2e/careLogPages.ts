import type { Day } from './Day';
import { expect } from './fixtures';

/** The carer's list of reports, from any of the home tabs. */
export const openLog = (day: Day) => day.page.getByTestId('log-tab').tap();
export const card = (day: Day, text: string | RegExp) => day.page.getByLabel(text).first();

/** The report that is open holds these texts. */
export async function reportShows({ page }: Day, texts: string[]) {
  const missing = async () => {
    const shown = await page.evaluate(() => document.body.innerText);
    return texts.filter((text) => !shown.includes(text));
  };
  await expect.poll(missing).toEqual([]);
}
