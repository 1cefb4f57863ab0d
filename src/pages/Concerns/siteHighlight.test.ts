/*
 * Checks how the picker's drawing treats a region: whether it is visible, and whether a press on
 * it is reported.
 */
import { bodySitesById } from '@/i18n/texts/bodyMap';
import { makeUseInteraction } from './siteHighlight';

test('only what is chosen shows, and only what was not added before takes presses', () => {
  const onSiteClicked = jest.fn();
  const selectedSites = [{ body_site: bodySitesById.ABDOMEN!.snomed_uri, note: '' }];
  const highlight = (selectAll: boolean) =>
    makeUseInteraction({ selectedSite: 'LEFT_SHOULDER', selectAll, selectedSites, onSiteClicked });
  const one = highlight(false);
  expect(one('LEFT_SHOULDER').opacity).toBe(1);
  expect(one('RIGHT_SHOULDER').opacity).toBe(0);
  expect(highlight(true)('RIGHT_SHOULDER').opacity).toBe(1);

  // Calls whichever handlers a region has, so the test doesn't depend on which of the two reports
  // the press. The abdomen was added before and must stay silent; the others must report exactly
  // once.
  for (const region of ['ABDOMEN', 'RIGHT_SHOULDER', 'view:left_hand'] as const) {
    const { onPress, onPressOut } = one(region);
    onPress?.();
    onPressOut?.();
  }
  expect(onSiteClicked.mock.calls).toEqual([['RIGHT_SHOULDER'], ['view:left_hand']]);
});
