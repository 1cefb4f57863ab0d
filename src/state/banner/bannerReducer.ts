/*
 * Keeps the agency's banner, one entry per client and the texts of folded notices, and answers
 * each action with a changed copy of the state.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from './bannerActions';
import { textOfBanner, type BannerState } from './bannerTypes';

/** More than a carer meets at a time. */
const mostFolded = 50;

export const initialState: BannerState = { agencyBanner: null, bannersByCareRecipient: {}, folded: [] };

export const bannerReducer = mappedReducer(initialState, {
  [types.GET_AGENCY_BANNER_SUCCESS]: (state, { banner }) => ({
    ...state,
    agencyBanner: banner,
  }),
  // Null is stored as null; a banner gets the client's id, which becomes part of its text when it
  // is folded.
  [types.GET_RESIDENT_BANNER_SUCCESS]: (state, { recipientId, banner }) => ({
    ...state,
    bannersByCareRecipient: {
      ...state.bannersByCareRecipient,
      [recipientId]: banner && { ...banner, care_recipient_id: recipientId },
    },
  }),
  [types.FOLD_BANNER]: (state, { banner, isFolded }) => {
    const text = textOfBanner(banner);
    // Taking the text out first avoids doubles and moves a refolded one to the front; a 51st
    // pushes out the oldest.
    const others = state.folded.filter((folded) => folded !== text);
    return { ...state, folded: isFolded ? [text, ...others].slice(0, mostFolded) : others };
  },
});
