/*
 * Starts a sandbox on SANDBOX_PORT, else 4010; a failed start sets exit code 1.
 */
import { startSandbox } from './server';

startSandbox({ port: Number(process.env.SANDBOX_PORT ?? 4010) }).then(
  ({ url }) => console.log(`The sandbox answers at ${url}`),
  (error: Error) => {
    console.error(`The sandbox could not start: ${error.message}`);
    process.exitCode = 1;
  },
);
