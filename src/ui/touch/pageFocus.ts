import { NavigationContext, type NavigationState, type PartialState } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, type RefCallback, type RefObject } from 'react';
import { Platform, type Text, type View } from 'react-native';
import { notePageShown } from './strayPress';
import { takeFocus } from './takeFocus';

/**
 * Where keyboard and screen reader go on when the page changes: at a new page's title, and on the return at the control
 * that had led away.
 */

interface Title {
  element: RefObject<Text | null>;
  /** What it says, where it stands in the header. */
  header?: string;
  isOnScreen(): boolean;
}

const titles = new Set<Title>();

/** The pages on the way to the present one, each with the control that led on. */
let trail: { page: string; control?: View }[] = [];
let present: string | undefined;
let pressed: View | undefined;
/** Where the present page's focus was put. */
let readTitle: Text | undefined;
let readHeader: string | undefined;
let isTitleAwaited = false;

/** Nothing waits for the focus: the page is drawn first. A phone reads a screen only once the system has put it in place. */
const settledInMs = Platform.OS === 'web' ? 50 : 300;

function goOnAtTitle() {
  const shown = [...titles].filter(({ element, isOnScreen }) => element.current && isOnScreen());
  const inHeader = shown.find(({ header }) => header);
  // The steps of a form have the same header: there the question says where the carer is.
  const isNew = inHeader && inHeader.header !== readHeader;
  const title = isNew ? inHeader : (shown.find(({ header }) => !header) ?? inHeader);
  readHeader = inHeader?.header;
  readTitle = title?.element.current ?? undefined;
  isTitleAwaited = !readTitle;
  if (readTitle) takeFocus(readTitle);
}

let waiting: ReturnType<typeof setTimeout> | undefined;

/** Several things may call for it while a page opens: the last one counts. */
function onceSettled(step: () => void) {
  clearTimeout(waiting);
  waiting = setTimeout(step, settledInMs);
}

/** For the text that says where the carer is: its `ref`. */
export function usePageTitle(header?: string): RefObject<Text | null> {
  const element = useRef<Text>(null);
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const text = element.current;
    const title = { element, header, isOnScreen: () => navigation?.isFocused() ?? false };
    titles.add(title);
    // Its page had to load something first.
    if (text && isTitleAwaited && title.isOnScreen()) onceSettled(goOnAtTitle);
    return () => {
      titles.delete(title);
      // Gone, not only changed: what stands in its place says where the carer is now.
      if (text === readTitle && !title.element.current) isTitleAwaited = true;
    };
  }, [navigation, header]);
  return element;
}

/** For parts that take each other's place at a press, the `ref` of each: the new one takes over the focus. */
export function useHandover(): RefCallback<View | Text> {
  const isFirst = useRef(true);
  return useCallback((part: View | Text | null) => {
    const timer = part && !isFirst.current ? setTimeout(() => takeFocus(part), settledInMs) : undefined;
    isFirst.current = false;
    return () => clearTimeout(timer);
  }, []);
}

/** Told of each press on a page. */
export const notePressed = (control: View) => {
  pressed = control;
};

/** For what opens over a page at a press: the way back to the control that was pressed. */
export function rememberPressed(): () => void {
  const control = pressed;
  const page = present;
  return () => {
    if (control && page === present) onceSettled(() => void takeFocus(control));
  };
}

type State = NavigationState | PartialState<NavigationState>;

/** The page that shows. Tabs are none: the focus stays on the tab that was pressed. */
function pageOf(state?: State): string | undefined {
  const route = state?.type === 'tab' ? undefined : state?.routes[state.index ?? state.routes.length - 1];
  return route && (pageOf(route.state) ?? route.key);
}

/** Told of each change of the navigation. */
export function followPage(state?: State) {
  const page = pageOf(state);
  if (page === present) return;
  notePageShown();
  const returned = trail.findIndex((step) => step.page === page);
  const control = trail[returned]?.control;
  if (returned >= 0) trail = trail.slice(0, returned);
  else if (present) trail.push({ page: present, control: pressed });
  present = page;
  pressed = undefined;
  isTitleAwaited = false;
  onceSettled(() => {
    if (!control || !takeFocus(control)) goOnAtTitle();
  });
}
