import { BodyMapViewType as View, BodySiteType as Site } from '@/domain/bodySites';
import { site, type Artwork, type Region } from './artwork';
import { area, Contour, mirrored, part, stroke, type Point } from './curves';
import { detail, outlined, tinted } from './ink';

const width = 254;
const middle = width / 2;

const at = ([fromMiddle, y, kind]: Point): Point => [middle + fromMiddle, y, kind];
const contour = (points: Point[]) => new Contour(points.map(at));

/** From the neck around the arm and down the trunk and the leg to the crotch, in distances from the middle. */
const side = contour([
  [13, 58], // 0 under the jaw
  [13.5, 72],
  [24.5, 84], // 2 neck and shoulder meet
  [45, 90.5],
  [60, 97],
  [67, 107],
  [68.5, 117], // 6 the shoulder ends
  [71.5, 138],
  [76, 158.5], // 8 the elbow begins
  [83, 182],
  [88.5, 204.5], // 10 the lower arm begins
  [95, 229],
  [99.5, 252.5], // 12 the wrist
  [105, 265],
  [110.5, 279],
  [115.5, 293],
  [117, 303],
  [113, 307.5],
  [107, 302],
  [101, 288],
  [98, 281, 'corner'], // 20 between finger and thumb
  [96, 291],
  [91.5, 293],
  [88.5, 284],
  [87, 269],
  [86, 256.5], // 25 the wrist, inside
  [78, 234],
  [66.5, 212.5], // 27
  [59, 190],
  [53.5, 166.5], // 29
  [49.5, 146],
  [47.5, 127, 'corner'], // 31 the armpit
  [48, 143],
  [46, 164.5], // 33 the ribs end
  [42, 190],
  [45.5, 220.5], // 35 the hips begin
  [50.5, 252],
  [52, 284.5], // 37 the thigh begins
  [52, 320],
  [50.5, 354.5], // 39 the knee begins
  [48, 379],
  [49.5, 402], // 41 the lower leg begins
  [52, 425],
  [49, 447],
  [45.5, 466.5], // 44 the ankle
  [48, 482],
  [55, 497],
  [58.5, 506],
  [55, 510.5],
  [38, 511],
  [28, 511],
  [24.5, 504],
  [26, 490],
  [28.5, 478],
  [28, 466.5], // 54 the ankle, inside
  [21, 447],
  [16.5, 425],
  [16, 402], // 57
  [14.5, 379],
  [12, 354.5], // 59
  [6, 318],
  [2.5, 290],
  [0, 284.5, 'corner'], // 62 the crotch
]);

/** From the crown around the ear to the chin. */
const headSide = contour([
  [0, 1],
  [14, 4],
  [23, 14],
  [25, 27],
  [25.5, 30, 'corner'],
  [28.5, 31],
  [28.3, 38],
  [25.5, 44.5],
  [23.7, 45, 'corner'],
  [21.5, 53],
  [13, 63.5],
  [0, 69],
]);

const opposite = (path: string) => mirrored(path, width);
const point = (...place: Point) => part(at(place));

const head = area(headSide.part(), opposite(headSide.part(11, 0)));
const body = `M${side.part()}L${opposite(side.part(62, 0))}`;

const jaw = headSide.part(11, 10);
const places = {
  neck: area(
    opposite(headSide.part(10, 11)),
    jaw,
    side.part(0, 2),
    point(24.5, 117),
    point(-24.5, 117),
    opposite(side.part(2, 0)),
  ),
  shoulder: area(side.part(2, 6), point(24.5, 117)),
  upperArm: area(side.part(6, 8), side.part(29, 31), point(47.5, 117)),
  chest: area(point(47.5, 117), side.part(31, 33), opposite(side.part(33, 31)), point(-47.5, 117)),
  belly: area(side.part(33, 35), opposite(side.part(35, 33))),
  pelvis: area(side.part(35, 37), opposite(side.part(37, 35))),
  elbow: area(side.part(8, 10), side.part(27, 29)),
  lowerArm: area(side.part(10, 12), side.part(25, 27)),
  hand: area(side.part(12, 25)),
  thigh: area(side.part(37, 39), side.part(59, 62)),
  knee: area(side.part(39, 41), side.part(57, 59)),
  lowerLeg: area(side.part(41, 44), side.part(54, 57)),
  foot: area(side.part(44, 54)),
};

const opens = (id: string, view: View, ...areas: string[]): Region => ({ id, stands: view, areas });

const twice = (paths: string[]) => paths.flatMap((d) => [detail(d), detail(opposite(d))]);
const mark = (width: number, ...points: Point[]) => stroke(width, ...points.map(at));

const fingers = [
  mark(0.9, [104, 284], [108, 294], [110, 303]),
  mark(0.9, [107, 281], [111.5, 291], [113.5, 301]),
  mark(0.9, [109.5, 279], [113.5, 287], [116, 296]),
].join('');
const toes = [
  mark(0.9, [37, 503], [38.2, 507], [38, 510.5]),
  mark(0.9, [43, 503], [44.5, 506.5], [44.5, 510.3]),
  mark(0.9, [48, 502], [49.8, 505.5], [50.2, 509.8]),
  mark(0.9, [52.5, 501], [54.5, 504], [55.2, 508.5]),
].join('');

/** Short hair, parted at the side. */
const hair = area(
  opposite(headSide.part(3, 0)),
  headSide.part(0, 3),
  part(
    ...(
      [
        [25, 27],
        [22.5, 20],
        [14, 15.5],
        [-2, 14],
        [-12, 9],
        [-19, 15],
        [-23, 20],
        [-25, 27],
      ] as Point[]
    ).map(at),
  ),
);

const frontDetails = [
  ...twice([
    mark(1.3, [6, 89], [22, 88], [42, 93]),
    mark(1.2, [9, 141], [24, 147], [40, 139]),
    mark(1.2, [43, 243], [26, 262], [7, 279]),
    mark(1.1, [60, 188], [67, 191], [75, 188]),
    mark(1.2, [21, 388], [31, 393], [42, 388]),
    mark(1, [22, 372], [20, 379], [22, 386]),
    fingers,
    toes,
    mark(1.4, [7, 27.5], [11, 25.6], [15.5, 27.5]),
    area(
      part(
        ...(
          [
            [9.6, 33.5],
            [11.2, 31.6],
            [12.8, 33.5],
            [11.2, 35.6],
          ] as Point[]
        ).map(at),
      ),
    ),
  ]),
  detail(mark(1.1, [1, 37], [2.6, 45], [-1.5, 46])),
  detail(mark(1.5, [-8, 53], [0, 57], [8, 53])),
  detail(mark(1.8, [0, 196], [0.6, 199], [0, 203])),
];

const backDetails = [
  ...twice([
    mark(1.2, [20, 124], [31, 141], [22, 158]),
    mark(1.3, [4, 283], [24, 293], [45, 281]),
    mark(1.1, [19, 378], [31, 382], [43, 377]),
    mark(1.1, [64, 187], [71, 184], [77, 188]),
    mark(1.1, [31, 496], [37, 500], [44, 496]),
    fingers,
  ]),
  detail(mark(1.2, [0, 120], [0.5, 170], [0, 218])),
  detail(mark(1.5, [0, 246], [0.6, 265], [0, 284])),
  detail(mark(1.2, [-15, 60], [0, 64], [15, 60])),
];

const outline = { id: 'OUTLINE', marks: [outlined(body), outlined(head), tinted(hair)] };

export const backView: Artwork = {
  outline,
  regions: [
    opens('BACK_LEFT_FOOT', View.LEFT_FOOT, opposite(places.foot)),
    opens('BACK_RIGHT_FOOT', View.RIGHT_FOOT, places.foot),
    site(Site.BACK_LEFT_LOWER_LEG, opposite(places.lowerLeg)),
    site(Site.BACK_RIGHT_LOWER_LEG, places.lowerLeg),
    site(Site.BACK_LEFT_KNEE, opposite(places.knee)),
    site(Site.BACK_RIGHT_KNEE, places.knee),
    site(Site.BACK_LEFT_THIGH, opposite(places.thigh)),
    site(Site.BACK_RIGHT_THIGH, places.thigh),
    opens('BACK_PELVIS', View.BACK_PELVIS, places.pelvis),
    site(Site.LOWER_BACK, places.belly),
    site(Site.BACK_RIGHT_ELBOW, places.elbow),
    site(Site.BACK_LEFT_ELBOW, opposite(places.elbow)),
    site(Site.BACK_LEFT_LOWER_ARM_AND_WRIST, opposite(places.lowerArm)),
    site(Site.BACK_RIGHT_LOWER_ARM_AND_WRIST, places.lowerArm),
    opens('BACK_OF_LEFT_HAND', View.LEFT_HAND, opposite(places.hand)),
    opens('BACK_OF_RIGHT_HAND', View.RIGHT_HAND, places.hand),
    site(Site.BACK_LEFT_UPPER_ARM, opposite(places.upperArm)),
    site(Site.BACK_RIGHT_UPPER_ARM, places.upperArm),
    site(Site.HEAD_OR_SCALP, head),
    site(Site.BACK_NECK, places.neck),
    site(Site.LEFT_SHOULDER, opposite(places.shoulder)),
    site(Site.RIGHT_SHOULDER, places.shoulder),
    site(Site.UPPER_BACK, places.chest),
  ],
  details: { id: 'DETAILS', marks: backDetails },
};

export const frontView: Artwork = {
  outline,
  regions: [
    opens('FRONT_RIGHT_FOOT', View.RIGHT_FOOT, opposite(places.foot)),
    opens('FRONT_LEFT_FOOT', View.LEFT_FOOT, places.foot),
    site(Site.FRONT_RIGHT_LOWER_LEG, opposite(places.lowerLeg)),
    site(Site.FRONT_LEFT_LOWER_LEG, places.lowerLeg),
    site(Site.FRONT_RIGHT_KNEE, opposite(places.knee)),
    site(Site.FRONT_LEFT_KNEE, places.knee),
    site(Site.FRONT_RIGHT_THIGH, opposite(places.thigh)),
    site(Site.FRONT_LEFT_THIGH, places.thigh),
    opens('FRONT_PELVIS', View.FRONT_PELVIS, places.pelvis),
    site(Site.ABDOMEN, places.belly),
    site(Site.FRONT_LEFT_ELBOW, places.elbow),
    site(Site.FRONT_RIGHT_ELBOW, opposite(places.elbow)),
    site(Site.FRONT_RIGHT_LOWER_ARM_AND_WRIST, opposite(places.lowerArm)),
    site(Site.FRONT_LEFT_LOWER_ARM_AND_WRIST, places.lowerArm),
    opens('FRONT_RIGHT_HAND', View.RIGHT_HAND, opposite(places.hand)),
    opens('FRONT_LEFT_HAND', View.LEFT_HAND, places.hand),
    site(Site.LEFT_SHOULDER, places.shoulder),
    site(Site.FRONT_NECK, places.neck),
    site(Site.RIGHT_SHOULDER, opposite(places.shoulder)),
    site(Site.FRONT_LEFT_UPPER_ARM, places.upperArm),
    site(Site.FRONT_RIGHT_UPPER_ARM, opposite(places.upperArm)),
    opens('FACE', View.FACE, head),
    opens('BREAST_AND_ARMPITS', View.BREAST_AND_ARMPITS, places.chest),
  ],
  details: { id: 'DETAILS', marks: frontDetails },
};
