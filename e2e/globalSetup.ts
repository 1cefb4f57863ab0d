import { buildApp } from '../scripts/buildApp';

/** Every worker's sandbox serves this one build. */
export default function globalSetup() {
  process.env.APP_BUILD = buildApp();
}
