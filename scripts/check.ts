// `npm run check`: everything that needs no browser, all at once. Each step is a script "check:…" of package.json.
import { spawn } from 'node:child_process';
import { scripts } from '../package.json';

export interface Result {
  ok: boolean;
  passed: number;
  failed: number;
}

/** The tests that needed a second try, as both test runners name them. */
const retriedTests = (output: string) =>
  new Set([
    ...[...output.matchAll(/LOGGING RETRY ERRORS +(.+)/g)].map(([, name]) => name),
    ...(/^ +\d+ flaky\n((?: {4}.+\n?)+)/m.exec(output)?.[1]?.trim().split(/\n */) ?? []),
  ]);

/** Runs a command and shows what it said only when it failed. */
export function run(name: string, command: string): Promise<Result> {
  const startedAt = Date.now();
  const child = spawn(command, {
    shell: true,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, NO_COLOR: '1' },
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  return new Promise((resolve) => {
    child.on('close', (code) => {
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(1);
      // Both test runners close with such figures: "Tests: 1 failed, 4 passed, 5 total" and "4 passed (3.2s)".
      const summary = output.split(/^Tests: /m)[1] ?? output.slice(-2000);
      const count = (what: string) => Number(new RegExp(`(\\d+) ${what}`).exec(summary)?.[1] ?? 0);
      const [passed, failed] = [count('passed'), count('failed')];
      console.log(`${code === 0 ? '✓' : '✗'} ${name}${passed ? `, ${passed} passed` : ''} (${seconds} s)`);
      for (const test of retriedTests(output)) console.log(`  needed a second try: ${test}`);
      if (code !== 0) console.log(`${output.trim()}\n`);
      resolve({ ok: code === 0, passed, failed });
    });
  });
}

export function check() {
  const steps = Object.entries(scripts).filter(([name]) => name.startsWith('check:'));
  return Promise.all(steps.map(([name, command]) => run(name.replace('check:', ''), command)));
}

if (require.main === module) {
  void check().then((results) => process.exit(results.every(({ ok }) => ok) ? 0 : 1));
}
