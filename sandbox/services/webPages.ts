/*
 * Builds small HTML pages from strings and keeps no state. The timesheet and the start of the
 * symptom checker sign the caller in before they answer. The workforce pages themselves are open:
 * their script takes the token from local storage and fetches the profile text with it, and that
 * route does the check.
 */
import { escapeHtml, htmlPage } from '../htmlPage';
import { Refusal, Reply, type Service } from '../http';
import { signInFromAnyRegion } from '../tokens';

// Stand-ins for the web products that the app opens in a web view.

export const timesheets: Service = {
  prefix: '/billing',
  open: {
    'GET /api/v1/timesheet': (call) => {
      const { me } = signInFromAnyRegion(call);
      const [from, until] = [call.query.get('from'), call.query.get('until')].map(escapeHtml);
      // Gives the text of a script, which runs when the button is clicked. In the app's web view
      // the message goes to the native side, elsewhere to the parent window.
      const recolour = (on: boolean) =>
        `(window.ReactNativeWebView ?? parent).postMessage(JSON.stringify({type:'headerRecolour',recolourHeader:${on}}), '*')`;
      return htmlPage(
        'Timesheet',
        `<p>${escapeHtml(me.firstname)} ${escapeHtml(me.lastname)}, ${from} to ${until}</p><p>No hours in this period.</p>` +
          `<button onclick="${escapeHtml(recolour(true))}">Blue header</button>` +
          `<button onclick="${escapeHtml(recolour(false))}">White header</button>`,
      );
    },
  },
};

/** Reads the token as every page of the web app does; in a browser, once the app's script has run. */
const showSignedIn = `
  const show = async () => {
    const token = JSON.parse(localStorage.getItem('token') ?? '{}');
    const headers = { Authorization: 'Bearer ' + token.access_token };
    const answer = await fetch('/workforce/mobile/me', { headers });
    document.getElementById('me').textContent = answer.ok ? await answer.text() : 'Your sign-in has expired.';
  };
  if (parent === window) show();
  else addEventListener('message', () => setTimeout(show));`;

/**
 * The paragraph stands before the script because the script fills it by its id. The body goes in
 * as markup, so a caller must escape what comes from a request, as the absence page does with its
 * id.
 */
const workforcePage = (title: string, body: string) =>
  htmlPage(title, `<p id="me"></p>${body}<script>${showSignedIn}</script>`);

export const workforce: Service = {
  prefix: '/workforce',
  open: {
    'GET /mobile/me': (call) => {
      // A refusal here makes answer.ok false in the page's script, which then shows that the
      // sign-in has expired.
      const { me } = signInFromAnyRegion(call);
      return new Reply(200, `Signed in as ${me.firstname} ${me.lastname}`);
    },
    'GET /mobile/': () =>
      workforcePage(
        'Time off',
        '<p>28 days left this year.</p><a href="/workforce/mobile/requests/new">Ask for time off</a>',
      ),
    'GET /mobile/requests/new': () =>
      workforcePage('Ask for time off', '<a href="/workforce/mobile/">Send</a>'),
    'GET /mobile/caregivers/:userId/absences/:absenceId': ({ params }) =>
      workforcePage('Time off', `<p>Request ${escapeHtml(params.absenceId)}: approved</p>`),
  },
};

export const symptomChecker: Service = {
  prefix: '/nhs111',
  open: {
    'GET /orvane/start': (call) => {
      // The token comes in the query and is put into the form of a header, where
      // signInFromAnyRegion looks for it. Without a token only "Bearer " remains, which matches no
      // token and ends in a 401.
      const authorization = `Bearer ${call.query.get('token') ?? ''}`;
      signInFromAnyRegion({ ...call, headers: { authorization } });
      // Checked after the sign-in, so a caller without a valid token gets the 401 first. An empty
      // value counts as missing.
      for (const field of ['care_recipient_id', 'caregiver_id', 'assessment_id', 'visit_id']) {
        if (!call.query.get(field)) throw new Refusal(400, 'invalid_request', `"${field}" is missing`);
      }
      // The new address has no query, so the token does not travel on to the pages that follow.
      return new Reply(302, undefined, { Location: '/nhs111/service/COVID-19' });
    },
    'GET /service/COVID-19': () => htmlPage('Symptom checker', '<a href="/nhs111/question/1">Start</a>'),
    'GET /question/1': () =>
      htmlPage('New cough?', '<a href="/nhs111/Location/Find">Yes</a><a href="/nhs111/outcome">No</a>'),
    'GET /outcome': () => htmlPage('Stay at home', '<p>Call 111 if it gets worse.</p>'),
    'GET /Location/Find': () => new Reply(500, 'Not available'),
  },
};
