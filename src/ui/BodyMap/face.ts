/*
 * Builds the face from one half: the points describe the viewer's right, which is the person's
 * left, and the other half is mirrored from them. Regions are cut out of the same contours by
 * point number, so neighbours share their borders exactly. Adding or removing a point shifts the
 * numbers after it, and each part() call that uses them has to follow. The outline, the regions
 * and the details are then gathered in one artwork.
 */
import { BodySiteType as Site } from '@/domain/bodySites';
import { site, type Artwork, type Mark } from './artwork';
import { area, Contour, mirrored, oval, part, stroke, symmetric, type Point } from './curves';
import { detail, edge, feature, outlined, skin, tinted } from './ink';

const width = 320.2;
const middle = width / 2;
/**
 * Reflects x about the middle: 275.5 becomes 320.2 - 275.5 = 44.7, the x at which the lower edge
 * of the hair ends.
 */
const opposite = (path: string) => mirrored(path, width);

/** From the crown to the chin on the viewer's right, behind the ear. */
const side = new Contour(
  symmetric(
    [
      [middle, 1],
      [205, 8],
      [238, 32.5], // 2 the forehead begins
      [262, 70],
      [272, 112.5], // 4 eyebrow
      [275.5, 142], // 5 ear
      [275.5, 158.5], // 6 eye
      [268.5, 208], // 7 cheek
      [263, 230], // 8 the ear ends
      [252, 270],
      [230.5, 304.5], // 10 chin
      [200, 329],
      [middle, 339],
    ],
    middle,
  ),
  true,
);
/**
 * Its two ends are points 5 and 8 of the side; they must move together, or the ear comes loose
 * from the head.
 */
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
/**
 * Starts at the last point of the nose and stops at point 10 of the side, so nose, cheek, mouth
 * and chin meet without gaps.
 */
const besideMouth: Point[] = [
  [180, 257],
  [214, 268],
  [230.5, 304.5],
];

/**
 * Each path is a closed walk, so a part that leads back has its numbers reversed: the ear goes
 * down its own edge from 142 to 230, then up the head from point 8 to 5. Eyebrow areas reach to
 * the middle and so touch each other.
 */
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

/**
 * Clockwise from the crown. The mirrored half runs backwards, from 12 to 0, because it has to
 * climb from the chin; the ears replace points 5 to 8 of the side.
 */
const head = area(
  side.part(0, 5),
  ear.part(),
  side.part(8, 12),
  opposite(side.part(12, 8)),
  opposite(ear.part(6, 0)),
  opposite(side.part(5, 0)),
);

const twice = (mark: Mark) => [mark, { ...mark, d: opposite(mark.d) }];
const line = (width: number, ...points: Point[]) => detail(stroke(width, ...points));

/** As in the drawing of the whole body. It lies over a lit forehead. */
const hair = area(
  side.part(0, 5),
  part(
    [275.5, 142],
    [268, 112],
    [246, 84],
    [206, 69],
    [160, 62],
    [130, 52],
    [112, 38, 'corner'],
    [96, 62],
    [72, 82],
    [54, 108],
    [44.7, 142],
  ),
  opposite(side.part(5, 0)),
);

/**
 * Order matters, as later marks cover earlier ones: the white glint has to follow the dark oval of
 * the eye. Marks in the inner list are doubled by mirroring, while those after it already span the
 * middle.
 */
const details = [
  ...[
    feature(stroke(3.6, [190, 190], [200, 178], [216, 172.5], [233, 176.5], [243, 187])),
    line(1.6, [199, 196], [216, 200], [233, 195]),
    line(1.6, [196, 171], [215, 163.5], [235, 169]),
    feature(oval(216.5, 185.5, 10)),
    skin(oval(220, 182, 3)),
    line(5, [190, 149], [206, 140], [227, 138.5], [247, 149]),
    line(2.6, [284, 160], [291, 168], [288, 186], [279, 200]),
    line(2.4, [215.5, 386], [208, 425], [190, 461]),
    line(2, [178, 228], [183.5, 238], [178, 246]),
  ].flatMap(twice),
  line(2.4, [147, 246], [153, 252], [160, 249.5], [167, 252], [173, 246]),
  feature(stroke(3.2, [120, 268], [138, 280], [160, 283.5], [182, 280], [200, 268])),
  line(1.8, [138, 270], [152, 266.5], [160, 269], [168, 266.5], [182, 270]),
  line(2, [143, 296], [160, 300], [177, 296]),
  tinted(hair),
];

/**
 * The neck is filled without an edge and its sides are drawn separately, so no line closes it at
 * the bottom, where 462 lies just below the view. The head comes later and covers the top of the
 * neck.
 */
export const face: Artwork = {
  outline: {
    id: 'OUTLINE',
    marks: [
      skin(area(opposite(neck.part(4, 0)), neck.part(), part([width, 462]), part([0, 462]))),
      outlined(head),
      edge(neck.path()),
      edge(opposite(neck.path())),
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
  details: { id: 'DETAILS', marks: details },
};
