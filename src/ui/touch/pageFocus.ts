import { NavigationContext, type NavigationState, type PartialState } from '@react-navigation/native';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  type Ref,
  type RefCallback,
  type RefObject,
} from 'react';
import { Platform, type Text, type View } from 'react-native';
import { notePageShown } from './strayPress';
import { moveFocus, takeFocus } from './takeFocus';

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

/** Whether the part of a page that lies within is in sight: others wait beside it. */
export const InSightContext = createContext(true);

/** For controls that a carer deals with one after the other: when one has gone, the next takes its place. */
export const LineContext = createContext(false);
const line = new Set<View>();

/** The `ref` of a control, which may stand in such a line. */
export function useLine(ref?: Ref<View>): Ref<View> | undefined {
  const isInLine = useContext(LineContext);
  const join = useCallback((control: View | null) => {
    if (control) line.add(control);
    return () => void (control && line.delete(control));
  }, []);
  return ref ?? (isInLine ? join : undefined);
}

const following = 4;
const isBehind = (control: View) => (other: View) =>
  (control.compareDocumentPosition(other) & following) !== 0;

/** The pages on the way to the present one, each with the control that led on and those that stood behind it in line. */
let trail: { page: string; controls: View[] }[] = [];
let present: string | undefined;
let pressed: View[] = [];
/** Where the present page's focus was put. */
let readTitle: Text | undefined;
let readHeader: string | undefined;
let isTitleAwaited = false;

/** Nothing waits for the focus: the page is drawn first. A phone reads a screen only once the system has put it in place. */
const settledInMs = Platform.OS === 'web' ? 50 : 300;

function goOnAtTitle(take = takeFocus) {
  const shown = [...titles].filter(({ element, isOnScreen }) => element.current && isOnScreen());
  const inHeader = shown.find(({ header }) => header);
  // The steps of a form have the same header: there the question says where the carer is.
  const isNew = inHeader && inHeader.header !== readHeader;
  const title = isNew ? inHeader : (shown.find(({ header }) => !header) ?? inHeader);
  readHeader = inHeader?.header;
  readTitle = title?.element.current ?? undefined;
  isTitleAwaited = !readTitle;
  if (readTitle) take(readTitle);
}

function goOnAt(controls: View[]) {
  const control = controls.find(({ isConnected }) => isConnected);
  if (!control || !takeFocus(control)) goOnAtTitle();
}

let waiting: ReturnType<typeof setTimeout> | undefined;

/** Several things may call for it while a page opens: the last one counts. */
function onceSettled(step: () => void) {
  clearTimeout(waiting);
  waiting = setTimeout(step, settledInMs);
}

/** For the next of several steps on the same page: whatever led there, the focus goes to the step's title. */
export const goOnAtStep = () => onceSettled(() => goOnAtTitle(moveFocus));

/** For the text that says where the carer is: its `ref`. */
export function usePageTitle(header?: string): RefObject<Text | null> {
  const element = useRef<Text>(null);
  const navigation = useContext(NavigationContext);
  const isInSight = useContext(InSightContext);
  const isOnScreen = useEffectEvent(() => isInSight && (navigation?.isFocused() ?? false));
  useEffect(() => {
    const text = element.current;
    const title = { element, header, isOnScreen: () => isOnScreen() };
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
  pressed = [
    control,
    ...[...line].filter(isBehind(control)).sort((one, other) => (isBehind(one)(other) ? -1 : 1)),
  ];
};

/** Where the focus may go on once several things have closed. */
let ways: View[] = [];

/** For what opens over a page at a press: the way back to the control that was pressed, or to what stands in its place. */
export function rememberPressed(): () => void {
  const controls = pressed;
  const page = present;
  return () => {
    if (page !== present) return;
    ways.push(...controls);
    onceSettled(() => goOnAt(ways.splice(0)));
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
  const controls = trail[returned]?.controls ?? [];
  if (returned >= 0) trail = trail.slice(0, returned);
  else if (present) trail.push({ page: present, controls: pressed });
  present = page;
  pressed = [];
  ways = [];
  isTitleAwaited = false;
  onceSettled(() => goOnAt(controls));
}
