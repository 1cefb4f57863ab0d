// Draws every picture of the app's sign: a house with a heart. Needs `rsvg-convert` (Debian: librsvg2-bin).
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';

const blue = '#0459B4';
const white = '#FFFFFF';
const folder = 'resources/icons';

interface Drawing {
  house: string;
  /** The part of the picture's width that the house takes. */
  scale: number;
  background?: string;
}

function sign({ house, scale, background }: Drawing) {
  const size = (1024 * 0.58) / scale;
  const left = 512 - size / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} ${left} ${size} ${size}">
    ${background ? `<path d="M-999-999H2999V2999H-999Z" fill="${background}"/>` : ''}
    <mask id="heart">
      <path d="M0 0H1024V1024H0Z" fill="white"/>
      <path fill="black" d="M512 714C425 648 361 594 361 521c0-50 38-87 84-87 27 0 52 13 67 35 15-22 40-35 67-35 46 0 84 37 84 87 0 73-64 127-151 193Z"/>
    </mask>
    <path mask="url(#heart)" d="M512 262 252 480v270h520V480Z" fill="${house}" stroke="${house}" stroke-width="72" stroke-linejoin="round"/>
  </svg>`;
}

const pictures: Record<string, [width: number, drawing: Drawing]> = {
  icon: [1024, { house: white, scale: 0.58, background: blue }],
  // Android cuts the outer third away.
  'icon-android': [1024, { house: white, scale: 0.42 }],
  splash: [512, { house: blue, scale: 0.9 }],
  notification: [96, { house: white, scale: 0.9 }],
  // Stands on the sign-in pages, at most 80 points high.
  logo: [240, { house: white, scale: 0.94 }],
  favicon: [64, { house: blue, scale: 0.94 }],
};

mkdirSync(folder, { recursive: true });
for (const [name, [width, drawing]] of Object.entries(pictures)) {
  execFileSync('rsvg-convert', ['-w', String(width), '-o', `${folder}/${name}.png`], {
    input: sign(drawing),
  });
}
