/*
 * Presses real points on the body drawings, served by a sandbox server on a page of their own, and
 * compares the site that the page reports in `pressed`. The part of the address after `#` picks
 * what is drawn: a view's name for the presses, a site's id for the test of what is lit. Points
 * come either from the shapes themselves, through `placeIn`, or from tables in the drawing's own
 * units, through `tapAt`; both are converted to screen pixels before the press. The tables are
 * independent of the app's data, so a mirrored drawing can't confirm itself.
 */
import type { Locator, Page } from '@playwright/test';
import { startSandbox } from '../sandbox/server';
import { buildDrawings } from '../scripts/buildApp';
import { BodyMapViewType as View } from '../src/domain/bodySites';
import {
  bodyMapViews,
  bodySites,
  bodySitesById,
  findViewOfSite,
  getViewBodySites,
  isWholeBodySite,
} from '../src/i18n/texts/bodyMap';
import { expect, test } from './fixtures';

/** Every view that has a drawing of its own. */
const views = (Object.keys(bodyMapViews) as View[]).filter((view) => 'body_sites' in bodyMapViews[view]);

/** A place inside an area, as near to its middle as its shape allows. */
const placeIn = (area: Locator) =>
  area.evaluate((group: SVGGElement) => {
    // The box around a curved or hollow shape can have its middle outside the shape, so a grid of
    // 49 points is tried and the first that lies in the fill wins.
    const path = group.querySelector('path')!;
    const { x, y, width, height } = path.getBBox();
    // Fractions of the box, the middle first and the edges last. For a box from x = 10 with a
    // width of 100, the points tried across are 60, 45, 75, 30, 90, 20 and 100.
    const steps = [0.5, 0.35, 0.65, 0.2, 0.8, 0.1, 0.9];
    const inside = steps
      .flatMap((across) => steps.map((down) => new DOMPoint(x + width * across, y + height * down)))
      .filter((point) => path.isPointInFill(point));
    // `getBBox` measures in the drawing's units while the mouse wants pixels, hence the matrix.
    // `toJSON` makes a plain object that can leave the page. If no point lies inside, this throws
    // and the test fails.
    return inside[0]!.matrixTransform(path.getScreenCTM()!).toJSON() as { x: number; y: number };
  });

/** A tap on a point of the drawing, in its own measure. */
async function tapAt(page: Page, x: number, y: number) {
  const drawing = page.locator('svg');
  // Waits until a single drawing is left, because `evaluate` on a locator refuses more than one
  // match.
  await expect(drawing).toHaveCount(1);
  const at = await drawing.evaluate(
    (svg: SVGSVGElement, point) => DOMPoint.fromPoint(point).matrixTransform(svg.getScreenCTM()!).toJSON(),
    { x, y },
  );
  await page.touchscreen.tap(at.x, at.y);
}

test.describe('the drawings of the body', () => {
  let server: Awaited<ReturnType<typeof startSandbox>>;
  test.beforeAll(async () => {
    // Port 0 lets the system choose a free port, so workers side by side don't collide;
    // `server.url` then holds the real one.
    server = await startSandbox({ port: 0, staticDir: buildDrawings(), log: () => undefined });
  });
  test.afterAll(() => server.close());

  test('a press finds every site', async ({ page }) => {
    await page.goto(server.url);
    const pressed = page.getByTestId('pressed');
    for (const view of views) {
      // Only the part after `#` changes, so the page is not loaded anew and has to follow the
      // change by itself.
      await page.goto(`${server.url}/#${view}`);
      for (const site of getViewBodySites(view) ?? []) {
        // A site can consist of several separate areas, and each of them must answer to the press.
        for (const area of await page.locator(`#${site} > g`).all()) {
          const { x, y } = await placeIn(area);
          await page.mouse.click(x, y);
          await expect(pressed).toHaveText(site);
        }
      }
    }
    // The same must work from the keyboard. The whole hand is reported under the view's own name,
    // `LEFT_HAND`.
    await page.goto(`${server.url}/#${View.FRONT_VIEW}`);
    await page.getByRole('button', { name: 'Hand (left)' }).press('Enter');
    await expect(pressed).toHaveText(View.LEFT_HAND);
  });

  // Written down by hand: whose left is where, and the code under which it is recorded.
  const left = ':272741003=7771000';
  // These endings are added where a code alone doesn't tell the side: both front thumbs are
  // recorded as 56999005 and differ only by the ending, while each shoulder, hip or heel here has
  // a code to itself.
  const right = ':272741003=24028007';
  // Each row gives a view, a point in its units, the site expected there and its code. The left
  // shoulder is at x = 174 from the front but at x = 80 from behind, because the body has turned
  // round.
  const sides: [View, number, number, site: string, code: string][] = [
    [View.FRONT_VIEW, 174, 100, 'LEFT_SHOULDER', '91775009'],
    [View.FRONT_VIEW, 96, 378, 'FRONT_RIGHT_KNEE', `182295001${right}`],
    [View.BACK_VIEW, 80, 100, 'LEFT_SHOULDER', '91775009'],
    [View.BACK_VIEW, 158, 378, 'BACK_RIGHT_KNEE', `362792009${right}`],
    [View.FACE, 225, 184, 'LEFT_EYE', '8966001'],
    [View.FACE, 38, 186, 'RIGHT_EAR', '25577004'],
    [View.BREAST_AND_ARMPITS, 280, 254, 'LEFT_ARMPIT', '20437008'],
    [View.FRONT_PELVIS, 275, 215, 'LEFT_HIP', '287679003'],
    [View.FRONT_PELVIS, 31, 215, 'RIGHT_HIP', '287579007'],
    [View.BACK_PELVIS, 31, 220, 'LEFT_HIP', '287679003'],
    [View.BACK_PELVIS, 202, 220, 'RIGHT_BUTTOCK', '723980000'],
    [View.FRONT_LEFT_HAND, 56, 214, 'FRONT_LEFT_THUMB', `56999005${left}`],
    [View.BACK_LEFT_HAND, 253, 214, 'BACK_LEFT_THUMB', `74729006${left}`],
    [View.FRONT_RIGHT_HAND, 253, 214, 'FRONT_RIGHT_THUMB', `56999005${right}`],
    [View.BACK_RIGHT_HAND, 56, 214, 'BACK_RIGHT_THUMB', `74729006${right}`],
    [View.LEFT_TOP_OF_FOOT, 220, 76, 'LEFT_BIG_TOE', '723724004'],
    [View.RIGHT_TOP_OF_FOOT, 68, 76, 'RIGHT_BIG_TOE', '723730004'],
    [View.LEFT_HEEL, 149, 277, 'LEFT_HEEL', '723606006'],
    [View.RIGHT_HEEL, 99, 277, 'RIGHT_HEEL', '723607002'],
    [View.LEFT_SOLE_OF_FOOT, 79, 242, 'LEFT_SOLE', `57999000${left}`],
    [View.RIGHT_SOLE_OF_FOOT, 80, 242, 'RIGHT_SOLE', `57999000${right}`],
  ];
  test('left is left on every drawing, and in the code that is recorded', async ({ page }) => {
    await page.goto(server.url);
    for (const [view, x, y, site, code] of sides) {
      await page.goto(`${server.url}/#${view}`);
      // Else the tap could still meet the drawing before.
      await page.reload();
      await tapAt(page, x, y);
      await expect(page.getByTestId('pressed'), view).toHaveText(site);
      // The code is what follows the last slash. Decoding comes first so that `:` and `=` compare
      // as they are written in `sides`.
      expect(decodeURIComponent(bodySitesById[site]!.snomed_uri).split('/').at(-1), site).toBe(code);
    }
  });

  const nowhere: [View, string, number, number][] = [
    [View.FACE, 'beside an eye', 196, 165],
    [View.BACK_PELVIS, 'between the thighs', 153, 300],
    [View.LEFT_SOLE_OF_FOOT, 'on a toe', 30, 30],
    [View.LEFT_HEEL, 'on the front of the foot', 25, 410],
  ];
  test('a press beside the sites finds none', async ({ page }) => {
    await page.goto(server.url);
    for (const [view, place, x, y] of nowhere) {
      await page.goto(`${server.url}/#${view}`);
      await tapAt(page, x, y);
      await expect(page.getByTestId('pressed'), place).toHaveText('');
    }
    // The counter-check: the page is still on the last view of `nowhere`, and a tap on a site
    // there does register. The empty results above are therefore not those of a page that takes no
    // presses at all.
    const [site = ''] = getViewBodySites(View.LEFT_HEEL) ?? [];
    await page.locator(`#${site}`).tap();
    await expect(page.getByTestId('pressed')).toHaveText(site);
  });

  test('a recorded site is lit alone, a whole hand or foot on all its sides', async ({ page }) => {
    await page.goto(server.url);
    for (const { id } of bodySites) {
      const view = findViewOfSite(id)?.view;
      const isWhole = !!view && isWholeBodySite(id, view);
      // Three cases: a whole hand or foot lights its view's sites except the first in the list,
      // any other site that has a view lights itself, and a site without a view lights nothing.
      const expected = isWhole ? getViewBodySites(view)?.slice(1) : view && [id];
      await page.goto(`${server.url}/#${id}`);
      const regions = page.locator('svg > g[aria-label]');
      const lit = () =>
        regions.evaluateAll((groups) =>
          groups.filter((group) => group.getAttribute('display') !== 'none').map((group) => group.id),
        );
      // Polled because the drawing follows the address with a delay, and sorted because only the
      // set of lit regions counts, not their order.
      await expect.poll(async () => (await lit()).sort()).toEqual([...(expected ?? [])].sort());
    }
  });
});
