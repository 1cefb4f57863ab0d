/*
 * Checks the catalogue of body sites and the views that show them: how many there are, how ids are
 * told apart, and on which view and side a site is found.
 */
import { BodyMapViewType as View } from '@/domain/bodySites';
import {
  bodyMapViews,
  bodySites,
  bodySitesById,
  bodySitesBySnomedUri,
  getViewAndSubviewForBodySite,
  getViewBodySites,
  isSubview,
  isView,
} from './bodyMap';

test('every site has a name and a code of its own', () => {
  expect(bodySites).toHaveLength(106);
  // Two sites with the same code would share one key here and bring the count below 106.
  expect(Object.keys(bodySitesBySnomedUri)).toHaveLength(106);
  expect(bodySites.filter(({ snomed_uri }) => snomed_uri.includes('%3A272741003%3D'))).toHaveLength(58);
  // A site's name equals its id only where the English text is missing.
  expect(bodySites.filter(({ id, name }) => name === id)).toEqual([]);
  expect(bodySitesById.RIGHT_FOOT).toEqual({
    id: 'RIGHT_FOOT',
    name: 'Whole foot (right)',
    snomed_uri: 'http://snomed.info/id/731298009%3A272741003%3D24028007',
  });
});

test('tells views, sides of hands and feet, and sites apart', () => {
  expect(['view:front', 'FACE'].map(isView)).toEqual([true, false]);
  expect([View.LEFT_HAND, View.LEFT_HEEL, View.BACK_RIGHT_HAND].map(isSubview)).toEqual([false, true, true]);
  expect(bodyMapViews[View.FRONT_PELVIS].name).toBe('Pelvis (front)');
});

// Regions that open another view are not counted. A hand has 13 sites: the whole of it and six on
// either side.
test.each([
  [View.FRONT_VIEW, 16],
  [View.BACK_VIEW, 18],
  [View.LEFT_HAND, 13],
  [View.LEFT_FOOT, 10],
  [View.LEFT_HEEL, 2],
])('%s shows %d sites', (view, count) => {
  expect(getViewBodySites(view)).toHaveLength(count);
});

// Shoulders and hips are listed on a front and a back view, and the back one is expected. A whole
// hand gets the first of its sides.
test.each([
  ['LEFT_SHOULDER', 'view:back', undefined],
  ['RIGHT_HIP', 'view:back_pelvis', undefined],
  ['FRONT_NECK', 'view:front', undefined],
  ['RIGHT_HAND', 'view:right_hand', 'view:front_right_hand'],
  ['BACK_LEFT_THUMB', 'view:left_hand', 'view:back_left_hand'],
  ['RIGHT_HEEL', 'view:right_foot', 'view:right_heel'],
  ['LEFT_SOLE', 'view:left_foot', 'view:left_sole_of_foot'],
])('%s is drawn on %s', (site, view, subview) => {
  // `toEqual` treats a property that is left out like one that is undefined, so sites without a
  // side match as well.
  expect(getViewAndSubviewForBodySite(site)).toEqual({ view, subview });
});

test('four sites are drawn nowhere', () => {
  const hidden = bodySites.filter(({ id }) => {
    // Comparing the message makes sure that no other error passes for a site without a view.
    try {
      getViewAndSubviewForBodySite(id);
      return false;
    } catch (error) {
      expect(error).toEqual(new Error(`No view was found for ${id}`));
      return true;
    }
  });
  expect(hidden.map(({ id }) => id)).toEqual(['FACE', 'CHEST_AND_ARMPITS', 'FRONT_PELVIS', 'BACK_PELVIS']);
});
