/*
 * Draws the pelvis from behind and from the front with one set of shapes. They are made for the
 * viewer's left and mirrored for the right; the front reuses them under other site names, moved up
 * a little. Left and right swap between the views, because the viewer's left is the person's left
 * from behind and the person's right from the front.
 */
import { BodySiteType as Site } from '@/domain/bodySites';
import { site, type Artwork } from './artwork';
import { area, Contour, mirrored, part, placed, stroke, symmetric, type Point } from './curves';
import { detail, edge, skin } from './ink';

const pelvisWidth = 305.83;
const opposite = (path: string) => mirrored(path, pelvisWidth);

/** The viewer's left side of the pelvis from behind; in front everything lies a little higher. */
const flank = new Contour([
  [29.5, 0],
  [27, 45],
  [15, 95],
  [8, 124.5], // 3
  [2, 190],
  [0.9, 250],
  [3, 315], // 6
  [9, 400],
  [17, 524.8],
]);
const innerThigh = new Contour([
  [146, 276],
  [141, 315],
  [132, 400],
  [116, 524.8],
]);

const hip = area(flank.part(3, 6), part([61, 315]), part([61, 124.5]));
/**
 * Shared by the buttock and the crease, so that no gap opens between them. The crease also takes
 * it mirrored and reversed, to come back up on the other side.
 */
const besideCrease: Point[] = [
  [128.5, 124.5],
  [128.5, 200],
  [133, 245],
  [146, 275],
];
const buttock = area(part([61, 124.5]), part(...besideCrease), innerThigh.part(0, 1), part([61, 315]));
const crease = area(part(...besideCrease), opposite(part(...[...besideCrease].reverse())));

/**
 * Goes down one flank, across the legs and up the other flank. `legs` must therefore run from the
 * viewer's left to the right, and start and end at the bottom.
 */
const trunkAround = (legs: string) => area(flank.part(), legs, opposite(flank.part(8, 0)));
/**
 * The lower ends at 524.8 come to 520, which fits the front view's height of 520.1.
 */
const higher = (path: string) => placed(path, 1, 0, -4.8);

const line = (width: number, ...points: Point[]) => stroke(width, ...points);
const twice = (d: string) => [detail(d), detail(opposite(d))];

const backDetails = [
  ...twice(line(3.5, [111, 78], [115, 84], [112, 90])),
  detail(line(2, [141.5, 145], [152.9, 162], [164.3, 145])),
  ...twice(line(2.4, [153.4, 208], [151.5, 250], [143, 277], [112, 293], [72, 290], [38, 270], [17, 236])),
];

/**
 * The thighs don't meet, so an L joins them with a straight line at y = 276. The body is filled
 * without an edge and only flanks and thighs are lined, which leaves that join and the cuts at top
 * and bottom unlined.
 */
export const backPelvis: Artwork = {
  outline: {
    id: 'OUTLINE',
    marks: [
      skin(trunkAround(`${innerThigh.part(3, 0)}L${opposite(innerThigh.part())}`)),
      ...[flank.path(), opposite(flank.path()), innerThigh.path(), opposite(innerThigh.path())].map((d) =>
        edge(d),
      ),
    ],
  },
  regions: [
    site(Site.BUTTOCK_CREASE, crease),
    site(Site.RIGHT_HIP, opposite(hip)),
    site(Site.LEFT_HIP, hip),
    site(Site.LEFT_BUTTOCK, buttock),
    site(Site.RIGHT_BUTTOCK, opposite(buttock)),
  ],
  details: { id: 'DETAILS', marks: backDetails },
};

const crotch = new Contour(
  symmetric(
    [
      [116, 524.8],
      [132, 400],
      [141, 315],
      [145.5, 283],
      [pelvisWidth / 2, 274],
    ],
    pelvisWidth / 2,
  ),
);

/**
 * Outline and regions are all moved up, but the details are not: their points are already those of
 * the front view.
 */
export const frontPelvis: Artwork = {
  outline: {
    id: 'OUTLINE',
    marks: [
      {
        id: 'Layer_6',
        marks: [
          skin(higher(trunkAround(crotch.part()))),
          ...[opposite(flank.path()), crotch.path(), flank.path()].map((d) => edge(higher(d))),
        ],
      },
    ],
  },
  regions: [
    site(Site.RIGHT_HIP, higher(hip)),
    site(Site.RIGHT_GROIN, higher(buttock)),
    site(Site.LEFT_GROIN, higher(opposite(buttock))),
    site(Site.LEFT_HIP, higher(opposite(hip))),
    site(Site.GENITALIA, higher(crease)),
  ],
  details: {
    id: 'DETAILS',
    marks: [
      detail(line(2, [131.5, 258], [153, 268], [178, 258])),
      { id: 'details-2', marks: [detail(line(3.5, [149, 86], [152.9, 94], [157, 87]))] },
    ],
  },
};
