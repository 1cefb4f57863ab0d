import type { Locator } from '@playwright/test';
import { startSandbox } from '../sandbox/server';
import { buildDrawings } from '../scripts/buildApp';
import { BodyMapViewType as View } from '../src/domain/bodySites';
import {
  bodyMapViews,
  bodySites,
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
    const path = group.querySelector('path')!;
    const { x, y, width, height } = path.getBBox();
    const steps = [0.5, 0.35, 0.65, 0.2, 0.8, 0.1, 0.9];
    const inside = steps
      .flatMap((across) => steps.map((down) => new DOMPoint(x + width * across, y + height * down)))
      .filter((point) => path.isPointInFill(point));
    return inside[0]!.matrixTransform(path.getScreenCTM()!).toJSON() as { x: number; y: number };
  });

test.describe('the drawings of the body', () => {
  let server: Awaited<ReturnType<typeof startSandbox>>;
  test.beforeAll(async () => {
    server = await startSandbox({ port: 0, staticDir: buildDrawings(), log: () => undefined });
  });
  test.afterAll(() => server.close());

  test('a press finds every site', async ({ page }) => {
    await page.goto(server.url);
    const pressed = page.getByTestId('pressed');
    for (const view of views) {
      await page.goto(`${server.url}/#${view}`);
      for (const site of getViewBodySites(view) ?? []) {
        for (const area of await page.locator(`#${site} > g`).all()) {
          const { x, y } = await placeIn(area);
          await page.mouse.click(x, y);
          await expect(pressed).toHaveText(site);
        }
      }
    }
    await page.goto(`${server.url}/#${View.FRONT_VIEW}`);
    await page.getByRole('button', { name: 'Hand (left)' }).press('Enter');
    await expect(pressed).toHaveText(View.LEFT_HAND);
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
      const drawing = page.locator('svg');
      await expect(drawing).toHaveCount(1);
      const at = await drawing.evaluate(
        (svg: SVGSVGElement, point) =>
          DOMPoint.fromPoint(point).matrixTransform(svg.getScreenCTM()!).toJSON(),
        { x, y },
      );
      await page.touchscreen.tap(at.x, at.y);
      await expect(page.getByTestId('pressed'), place).toHaveText('');
    }
    const [site = ''] = getViewBodySites(View.LEFT_HEEL) ?? [];
    await page.locator(`#${site}`).tap();
    await expect(page.getByTestId('pressed')).toHaveText(site);
  });

  test('a recorded site is lit alone, a whole hand or foot on all its sides', async ({ page }) => {
    await page.goto(server.url);
    for (const { id } of bodySites) {
      const view = findViewOfSite(id)?.view;
      const isWhole = !!view && isWholeBodySite(id, view);
      const expected = isWhole ? getViewBodySites(view)?.slice(1) : view && [id];
      await page.goto(`${server.url}/#${id}`);
      const regions = page.locator('svg > g[aria-label]');
      const lit = () =>
        regions.evaluateAll((groups) =>
          groups.filter((group) => group.getAttribute('display') !== 'none').map((group) => group.id),
        );
      await expect.poll(async () => (await lit()).sort()).toEqual([...(expected ?? [])].sort());
    }
  });
});
