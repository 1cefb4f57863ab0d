// `npm test`: the checks, then the journeys in Chromium.
import { spawnSync } from 'node:child_process';
import { check, run } from './check';
import { findChromium } from './findChromium';

function installChromium() {
  // Goes on only as root, whose rights apt-get needs; where getuid does not exist, as on Windows,
  // undefined !== 0 returns too.
  if (process.getuid?.() !== 0) return;
  console.log('Installing Chromium …');
  spawnSync(
    'apt-get update -q; apt-get install -qy chromium-headless-shell || apt-get install -qy chromium',
    {
      shell: true,
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      stdio: ['ignore', 'ignore', 'inherit'],
    },
  );
}

async function main() {
  const results = await check();

  if (!findChromium()) installChromium();
  // Looked for again, because the installation may have been skipped or have failed: its exit
  // status is not read.
  const hasBrowser = findChromium() !== undefined;
  if (hasBrowser) results.push(await run('journeys', 'playwright test'));
  else console.log('✗ journeys: install Chromium or Chrome, or name one in CHROMIUM_PATH.');

  const sum = (count: 'passed' | 'failed') => results.reduce((total, result) => total + result[count], 0);
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
  // A missing browser fails the run even if the checks passed, since the journeys were not played.
  process.exitCode = hasBrowser && results.every(({ ok }) => ok) ? 0 : 1;
}

void main();
