import { BodySiteType as Site } from '@/domain/bodySites';
import { site, type Artwork } from './artwork';
import { area, Contour, mirrored, part, type Point } from './curves';
import { edge, outlined, skin } from './ink';

const width = 320.2;
const middle = width / 2;
const opposite = (path: string) => mirrored(path, width);

/** From the crown to the chin on the viewer's right, behind the ear. */
const side = new Contour([
  [middle, 1],
  [205, 8],
  [238, 32.5], // 2 the forehead begins
  [262, 70],
  [272, 112.5], // 4 eyebrow
  [275.5, 142], // 5 ear
  [275.5, 158.5], // 6 eye
  [270, 208], // 7 cheek
  [263, 230], // 8 the ear ends
  [252, 270],
  [230.5, 303], // 10 chin
  [200, 329],
  [middle, 339],
]);
const ear = new Contour([
  [275.5, 142],
  [290, 143],
  [300.5, 158],
  [298, 185],
  [288, 212],
  [275, 229],
  [263, 230],
]);
const neck = new Contour([
  [231, 305],
  [232, 360],
  [247, 400],
  [282, 420],
  [319.5, 437.5],
]);
const noseSide: Point[] = [
  [172, 159.5],
  [173, 190],
  [175.5, 208],
  [185.5, 243],
  [180, 257],
];
const nose = new Contour(noseSide);
const besideMouth: Point[] = [
  [180, 257],
  [214, 268],
  [230.5, 303],
];

const places = {
  forehead: area(side.part(2, 4), opposite(side.part(4, 2))),
  eyebrow: area(part([middle, 113]), side.part(4, 6), part([middle, 159])),
  ear: area(ear.part(), side.part(8, 5)),
  eye: new Contour(
    [
      [188, 184],
      [205, 163],
      [228, 160.5],
      [251, 167],
      [263, 184],
      [250, 203],
      [226, 207.5],
      [203, 204],
    ],
    true,
  ).path(),
  cheek: area(nose.part(2, 4), part(...besideMouth), side.part(10, 7)),
};

const head = area(
  side.part(0, 5),
  ear.part(),
  side.part(8, 12),
  opposite(side.part(12, 8)),
  opposite(ear.part(6, 0)),
  opposite(side.part(5, 0)),
);

export const face: Artwork = {
  outline: {
    id: 'OUTLINE',
    marks: [
      skin(area(opposite(neck.part(4, 0)), neck.part())),
      outlined(head, 1.4),
      edge(neck.path(), 1.4),
      edge(opposite(neck.path()), 1.4),
    ],
  },
  regions: [
    site(Site.MOUTH, area(part(...besideMouth), opposite(part(...[...besideMouth].reverse())))),
    site(Site.CHIN, area(side.part(10, 12), opposite(side.part(12, 10)))),
    site(Site.RIGHT_CHEEK, opposite(places.cheek)),
    site(Site.LEFT_CHEEK, places.cheek),
    site(Site.NOSE, area(nose.part(), opposite(nose.part(4, 0)))),
    site(Site.RIGHT_EYE, opposite(places.eye)),
    site(Site.LEFT_EYE, places.eye),
    site(Site.RIGHT_EYEBROW, opposite(places.eyebrow)),
    site(Site.LEFT_EYEBROW, places.eyebrow),
    site(Site.LEFT_EAR, places.ear),
    site(Site.RIGHT_EAR, opposite(places.ear)),
    site(Site.FOREHEAD, places.forehead),
  ],
  details: { id: 'DETAILS', marks: [] },
};
