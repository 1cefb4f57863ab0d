import { Reply } from './http';

export const escapeHtml = (text: string | null | undefined): string =>
  (text ?? '').replace(/[<>&"']/g, (one) => `&#${one.charCodeAt(0)};`);

/** In a browser the app shows the page in a frame, which tells it where it is and runs what it is sent. */
const talkToApp = `<script>if (parent !== window) {
  addEventListener('message', ({ data, source }) => {
    if (source === parent && data.script) new Function(data.script)();
  });
  const serviceOf = (address) => address.split('/')[3];
  const canGoBack = serviceOf(document.referrer) === serviceOf(location.href);
  parent.postMessage({ url: location.href, title: document.title, canGoBack }, '*');
}</script>`;

export const htmlPage = (title: string, body: string): Reply =>
  new Reply(
    200,
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
      `<title>${title}</title><style>body{font:17px/1.5 system-ui;margin:24px;color:#1f2430}` +
      `a,button{display:block;margin:16px 0;font:inherit}</style><h1>${title}</h1>${body}${talkToApp}</html>`,
  );
