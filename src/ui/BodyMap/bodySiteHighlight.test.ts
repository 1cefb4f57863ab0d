/*
 * Checks how entries of a record become pictures, names and highlights. The real site tables are
 * used with makeUseInteraction as the highlight, so a change in those tables can fail these tests
 * too.
 */
import type { BodySiteType } from '@/domain/bodySites';
import { bodySitesById } from '@/i18n/texts/bodyMap';
import { getRenderPropsForBodySites, makeUseInteraction } from './bodySiteHighlight';

const entry = (site: BodySiteType, note = '') => ({ body_site: bodySitesById[site]?.snomed_uri ?? '', note });
/**
 * The side counts where there is one, otherwise the view, so that each picture is told by a single
 * id.
 */
const picturesOf = (site: BodySiteType) =>
  getRenderPropsForBodySites([entry(site)], makeUseInteraction)[0]?.bodyMaps.map(
    ({ selectedView, selectedSubView }) => selectedSubView ?? selectedView,
  );

test('one picture shows a site, one of each side a whole hand or foot', () => {
  expect(picturesOf('ABDOMEN')).toEqual(['view:front']);
  expect(picturesOf('LEFT_ANKLE')).toEqual(['view:left_heel']);
  expect(picturesOf('LEFT_HAND')).toEqual(['view:front_left_hand', 'view:back_left_hand']);
  expect(picturesOf('RIGHT_FOOT')).toEqual([
    'view:right_top_of_foot',
    'view:right_sole_of_foot',
    'view:right_heel',
  ]);
});

test('lights the chosen site alone, or everything for a whole hand', () => {
  const [abdomen, hand] = getRenderPropsForBodySites(
    [entry('ABDOMEN'), entry('LEFT_HAND')],
    makeUseInteraction,
  );
  // No display at all leaves a region visible; only 'none' hides it.
  expect(abdomen?.useInteraction('ABDOMEN').display).toBeUndefined();
  expect(abdomen?.useInteraction('view:front_pelvis').display).toBe('none');
  // The palm isn't the entry's own site: it is lit because the whole hand was chosen.
  expect(hand?.useInteraction('LEFT_PALM').display).toBeUndefined();
});

test('an entry that nothing can draw keeps its note, and the others are drawn', () => {
  // FACE is a known site without a picture, 'unknown' is no site at all. Both still give a result,
  // so results stay in step with their entries.
  const entries = [entry('FACE', 'Thinly'), { body_site: 'unknown', note: 'Twice' }, entry('CHIN')];
  const drawn = getRenderPropsForBodySites(entries, makeUseInteraction);
  expect(drawn.map(({ name, note, bodyMaps }) => [name, note, bodyMaps.length])).toEqual([
    ['Face', 'Thinly', 0],
    [undefined, 'Twice', 0],
    ['Chin', '', 1],
  ]);
});
