// Draws the markers of the map in the three densities of phones. Needs `rsvg-convert` (Debian: librsvg2-bin).
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';

const folder = 'resources/map';

const markers = {
  'user-location-marker': {
    width: 28,
    height: 28,
    drawing: `<circle cx="14" cy="14" r="11" fill="#FFFFFF" stroke="#000000" stroke-opacity="0.2"/>
      <circle cx="14" cy="14" r="8" fill="#0459B4"/>`,
  },
  // The centre of a picture stands on the place, so the lower half is empty.
  'red-pin': {
    width: 32,
    height: 80,
    drawing: `<path d="M16 40C7 29 2 22 2 15a14 14 0 0 1 28 0c0 7-5 14-14 25Z" fill="#A32F29" stroke="#FFFFFF"/>
      <path d="M16 7.5 9 13.5V21h14v-7.5Z" fill="#FFFFFF" stroke="#FFFFFF" stroke-linejoin="round"/>`,
  },
};

mkdirSync(folder, { recursive: true });
for (const [name, { width, height, drawing }] of Object.entries(markers)) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  for (const density of [1, 2, 3]) {
    const file = `${folder}/${name}${density === 1 ? '' : `@${density}x`}.png`;
    execFileSync('rsvg-convert', ['-w', String(width * density), '-o', file], { input: svg });
  }
}
