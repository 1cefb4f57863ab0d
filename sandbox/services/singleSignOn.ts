/*
 * Plays an identity provider for the authorization code flow with PKCE. The authorize route checks
 * the query and stores a code in authCodes for each person it lists, and the chosen link carries
 * that code to the redirect address. personOfAuthCode later takes the code out and compares
 * verifier and redirect address with what was stored.
 */
import { createHash, randomUUID } from 'node:crypto';

import { escapeHtml, htmlPage } from '../htmlPage';
import { type Call, invalid, objectBody, requiredText, type Service } from '../http';
import type { Person } from '../world';

/** The agency's identity provider: a page on which the person is chosen, and a code for the way back. */
export const singleSignOn: Service = {
  prefix: '/core',
  open: {
    'GET /oauth/authorize': ({ sandbox, region, query }) => {
      const { world, authCodes } = sandbox;
      const { response_type, client_id, redirect_uri, state, code_challenge, code_challenge_method, prompt } =
        Object.fromEntries(query);
      if (response_type !== 'code' || !client_id || !state) {
        throw invalid('"response_type" must be "code", "client_id" and "state" must be given');
      }
      if (!code_challenge || code_challenge_method !== 'S256')
        throw invalid('a "S256" code challenge is needed');
      if (prompt !== 'select_account') throw invalid('"prompt" must let the person choose the account');
      if (!redirect_uri || !URL.canParse(redirect_uri)) throw invalid('"redirect_uri" must be an address');

      const links = Object.values(world.people)
        .filter(({ memberships }) =>
          Object.keys(memberships).some((id) => world.agencies[id]?.region === region),
        )
        .map(({ id, firstname, lastname }) => {
          // The codes are made while the page is built, before anyone is chosen, so the code alone
          // later tells which link was followed.
          const code = randomUUID();
          authCodes.set(code, { personId: id, redirect_uri, code_challenge });
          // Going through URL keeps a query that the address already has and encodes both values.
          const back = new URL(redirect_uri);
          back.searchParams.set('code', code);
          back.searchParams.set('state', state);
          return `<a href="${escapeHtml(back.href)}">${escapeHtml(`${firstname} ${lastname}`)}</a>`;
        });
      return htmlPage('Who are you?', links.join(''));
    },
  },
};

/** Whoever chose themselves on the page, provided that it is the same app that asks. */
export const personOfAuthCode = (call: Call): Person | undefined => {
  const { world, authCodes } = call.sandbox;
  const body = objectBody(call);
  const code = requiredText(body, 'code');
  const sign = authCodes.get(code);
  // Deleted before the checks below, so a failed attempt uses the code up too.
  authCodes.delete(code);
  const challenge = createHash('sha256').update(requiredText(body, 'code_verifier')).digest('base64url');
  // For an unknown code sign is undefined, which cannot equal the computed text, so the result is
  // undefined.
  const isSameApp = sign?.code_challenge === challenge && sign.redirect_uri === body.redirect_uri;
  return isSameApp ? world.people[sign.personId] : undefined;
};
