import { spawnSync } from 'node:child_process';
import { createHash, randomUUID } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';

const root = join(__dirname, '..');
const builds = join(root, 'dist/builds');
const dayInMs = 86_400_000;

function filesIn(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .filter((name) => !name.startsWith('.')) // what the export logs
    .sort()
    .flatMap((name) => filesIn(join(path, name)));
}

function fingerprint(sources: string[]): string {
  const hash = createHash('sha1');
  for (const file of sources.flatMap((source) => filesIn(join(root, source)))) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(file.slice(root.length)).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 12);
}

/** No other build removes one that is in use. */
function keep(folder: string) {
  const now = new Date();
  utimesSync(folder, now, now);
  return folder;
}

function removeOldBuilds() {
  for (const name of readdirSync(builds)) {
    const age = Date.now() - statSync(join(builds, name)).mtimeMs;
    if (age > dayInMs) rmSync(join(builds, name), { recursive: true, force: true });
  }
}

/** Exports a project for the browser, with the journeys' settings, unless that was done for these very sources. */
function build(project: string, sources: string[]): string {
  const folder = join(builds, fingerprint([...sources, 'package-lock.json', '.env', '.env.journeys']));
  if (existsSync(folder)) return keep(folder);
  mkdirSync(builds, { recursive: true });
  removeOldBuilds();

  // Built aside, so that a folder under its final name is always complete.
  const unfinished = join(builds, `unfinished-${randomUUID()}`);
  const settings = parseEnv(readFileSync(join(root, '.env.journeys'), 'utf8'));
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', unfinished],
    {
      cwd: join(root, project),
      env: { ...process.env, ...settings, EXPO_OFFLINE: '1', CI: '1' },
      encoding: 'utf8',
    },
  );
  if (status !== 0) {
    rmSync(unfinished, { recursive: true, force: true });
    throw new Error(`The app could not be built:\n${stdout}\n${stderr}`);
  }
  if (existsSync(folder)) rmSync(unfinished, { recursive: true, force: true });
  else renameSync(unfinished, folder);
  return folder;
}

export const buildApp = () => build('.', ['src', 'resources', 'app.config.ts', 'metro.config.js']);

/** One line of text on the same stack: what the bench measures the app against. */
export const buildEmptyPage = () => build('scripts/emptyPage', ['scripts/emptyPage']);

/** The drawings of the body alone, for their journey. */
export const buildDrawings = () => build('e2e/drawings', ['e2e/drawings', 'src']);
