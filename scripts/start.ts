// `npm start`: the sandbox and the app, for the browser; with --phone for phones in the same network.
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { SandboxControl } from '../e2e/SandboxControl';
import { startSandbox } from '../sandbox/server';

const forPhone = process.argv.includes('--phone');
const appPort = Number(process.env.PORT ?? 8081);
const sandboxPort = Number(process.env.SANDBOX_PORT ?? 4010);
const appUrl = `http://localhost:${appPort}`;

function addressInNetwork(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}

/** What the bundler says at every start and nobody needs. */
const noise = /^(env: |Starting |Waiting on |Logs for your project|$)|React Native DevTools/;

/** Of the sandbox's log only what somebody waits for or has to look into: sign-in codes and refused requests. */
function tell(line: string) {
  const [, phone, code = ''] = /^Code for (\S+): (\d+)$/.exec(line) ?? [];
  if (phone) {
    const text = `  Sign-in code for ${phone}:  ${code}  `;
    const edge = '═'.repeat(text.length);
    console.log(`\n  ╔${edge}╗\n  ║${text}║\n  ╚${edge}╝\n`);
  } else if (!/ [23]\d\d \d+ ms$/.test(line)) console.log(line);
}

/** The app's settings, with the sandbox where this run puts it. */
function settings(sandboxHost: string) {
  const text = readFileSync(join(__dirname, '../.env.sandbox'), 'utf8');
  const lines =
    text.replaceAll('localhost:4010', `${sandboxHost}:${sandboxPort}`).match(/^EXPO_PUBLIC_.+$/gm) ?? [];
  return Object.fromEntries(lines.map((line) => line.split(/=(.*)/s).slice(0, 2)));
}

/** Answers when the app's code is compiled, so that the printed address opens at once. */
async function appIsReady() {
  const page = await (async function load(): Promise<string> {
    try {
      return await (await fetch(appUrl)).text();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 300));
      return load();
    }
  })();
  const [, script] = /<script src="([^"]+)"/.exec(page) ?? [];
  if (script) await (await fetch(new URL(script, appUrl))).arrayBuffer();
}

async function main() {
  const sandbox = await startSandbox({
    port: sandboxPort,
    host: forPhone ? '0.0.0.0' : undefined,
    log: tell,
  });

  const [carer] = Object.values((await new SandboxControl(sandbox.url).world()).people);
  const signInHint = `  Sign in as ${carer?.firstname} with ${carer?.phone_number}. The code is printed here.`;
  if (forPhone) console.log(signInHint);

  const bundler = spawn(
    process.execPath,
    [
      require.resolve('expo/bin/cli'),
      'start',
      '--port',
      String(appPort),
      ...(forPhone ? ['--go'] : ['--localhost']),
    ],
    {
      stdio: forPhone ? 'inherit' : ['ignore', 'pipe', 'inherit'],
      env: { ...process.env, ...settings(forPhone ? addressInNetwork() : 'localhost'), EXPO_OFFLINE: '1' },
    },
  );
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => bundler.kill(signal));
  bundler.on('exit', (code) => {
    void sandbox.close().then(() => process.exit(code ?? 0));
  });
  if (forPhone) return;

  console.log('Compiling the app …');
  if (bundler.stdout) {
    createInterface(bundler.stdout).on('line', (line) => {
      if (!noise.test(line)) console.log(line);
    });
  }
  await appIsReady();
  console.log(`\n  Open ${appUrl}\n${signInHint}\n`);
}

main().catch((error: NodeJS.ErrnoException) => {
  const reason = error.code === 'EADDRINUSE' ? `Port ${sandboxPort} is in use: set SANDBOX_PORT.` : error;
  console.error(reason);
  process.exit(1);
});
