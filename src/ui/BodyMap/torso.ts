import { BodySiteType as Site } from '@/domain/bodySites';
import { site, type Artwork } from './artwork';
import { area, Contour, mirrored, part, placed, type Point } from './curves';
import { edge, skin } from './ink';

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
const besideCrease: Point[] = [
  [128.5, 124.5],
  [128.5, 200],
  [133, 245],
  [146, 275],
];
const buttock = area(part([61, 124.5]), part(...besideCrease), innerThigh.part(0, 1), part([61, 315]));
const crease = area(part(...besideCrease), opposite(part(...[...besideCrease].reverse())));

const thighs = area(
  flank.part(),
  innerThigh.part(3, 0),
  opposite(innerThigh.part()),
  opposite(flank.part(8, 0)),
);
const higher = (path: string) => placed(path, 1, 0, -4.8);

export const backPelvis: Artwork = {
  outline: {
    id: 'OUTLINE',
    marks: [
      skin(thighs),
      ...[flank.path(), opposite(flank.path()), innerThigh.path(), opposite(innerThigh.path())].map((d) =>
        edge(d, 1.4),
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
  details: { id: 'DETAILS', marks: [] },
};

const crotch = `M${innerThigh.part(3, 0)}L${opposite(innerThigh.part())}`;

export const frontPelvis: Artwork = {
  outline: {
    id: 'OUTLINE',
    marks: [
      {
        id: 'Layer_6',
        marks: [
          skin(higher(thighs)),
          ...[opposite(flank.path()), crotch, flank.path()].map((d) => edge(higher(d), 1.4)),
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
  details: { id: 'DETAILS', marks: [{ id: 'details-2', marks: [] }] },
};
