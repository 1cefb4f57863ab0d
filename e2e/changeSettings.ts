import type { Phone } from './Phone';

/** The build writes its settings into the script. Writing others there spares a second build. */
export const changeSettings = ({ context }: Phone, settings: Record<string, string>) =>
  context.route(/\/index-\w+\.js$/, async (route) => {
    const response = await route.fetch();
    const body = Object.entries(settings).reduce(
      (script, [name, value]) =>
        script.replace(new RegExp(`\\b${name}:(void 0|"ci")`), `${name}:${JSON.stringify(value)}`),
      await response.text(),
    );
    await route.fulfill({ response, body });
  });
