/*
 * Feeds actions to the reducer from its initial state and checks which question shows, which ones
 * wait, and what remains once they are answered, repeated or withdrawn.
 */
import { hideGenericPopup, showGenericPopup, withdrawPopups } from './popupActions';
import { initialState, popupReducer } from './popupReducer';
import type { PopupRecord } from './popupTypes';

const run = (...actions: Parameters<typeof popupReducer>[1][]) => actions.reduce(popupReducer, initialState);

test('a question waits until those before it are answered, and takes nothing over from them', () => {
  const given: PopupRecord = { title: 'Given already', subtitle: 'At 9', onConfirm: jest.fn(), actions: [] };
  const link: PopupRecord = { title: 'Leave?' };
  const both = run(showGenericPopup(given), showGenericPopup(link));
  expect(both).toMatchObject(given);
  const second = popupReducer(both, hideGenericPopup());
  // Full equality matters here: a subtitle, onConfirm or actions left over from the first popup
  // would fail it, which a looser match would let through.
  expect(second).toEqual({ ...initialState, title: 'Leave?', displayGenericPopup: true, queue: [link] });
  expect(popupReducer(second, hideGenericPopup())).toEqual(initialState);
});

test('what is asked twice is answered once, by what it would do now', () => {
  const [early, late] = [jest.fn(), jest.fn()];
  const ask = (onConfirm: () => void) => showGenericPopup({ title: 'Leave?', onConfirm });
  // Equal titles and no subtitle make these the same question, so the later one replaces the
  // earlier in the queue and a single hide empties it.
  const asked = run(ask(early), ask(late));
  expect(asked.onConfirm).toBe(late);
  expect(popupReducer(asked, hideGenericPopup())).toEqual(initialState);
});

test('what nobody needs to know any more is not asked, nor after the logout', () => {
  const [first, second] = [{ title: 'First' }, { title: 'Second' }];
  const both = run(showGenericPopup(first), showGenericPopup(second));
  // Withdrawing compares by identity, so the very objects that were shown must be passed, not
  // equal ones.
  expect(popupReducer(both, withdrawPopups([first])).title).toBe('Second');
  expect(popupReducer(both, withdrawPopups([second]))).toMatchObject({ title: 'First', queue: [first] });
  expect(popupReducer(both, { type: 'LOGOUT' })).toEqual(initialState);
});
