/**
 * Builds the path strings of the line icons, which `iconPaths` keeps by name. A circle starts at
 * its leftmost point and goes round in two half arcs, because an arc that ends where it began
 * draws nothing: for 12, 12, 9 it moves to 3 12, goes 18 to the right and 18 back. It starts with
 * an absolute move, so it can follow any other path.
 */
export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;

/**
 * Shared by two icons, one of which adds a stroke across it. What is joined on must start with a
 * capital M: a small m counts from the point reached so far, and is absolute only at the very
 * start of a path, as in `Check` or `Close`.
 */
const flash = 'M13.5 3 5 13.5h6L10.5 21 19 10.5h-6z';
const cloud = 'M7 18.5a4.6 4.6 0 0 1-.4-9.2 6 6 0 0 1 11.5 1.6 3.9 3.9 0 0 1-.4 7.6z';

/** Line drawings on a ground of 24 by 24. */
export const iconPaths = {
  AlertIcon: 'M12 4 21.5 20h-19zM12 10v4.5M12 17.2v.01',
  ArrowDown: 'M12 4.5v15m-6-6 6 6 6-6',
  AvailableOffline: `M11 20.5H5.5v-17h9l4 4V11M14.5 3.5v4h4${circle(16.5, 17, 4.5)}M14.5 17l1.5 1.5 2.5-3`,
  BeachPalm:
    'M5 21h14M12 21c-.6-4 .1-7.8 1.8-11M13.8 10C11.8 6.2 8 5.4 5 8.2c3.4-.4 5.8.2 8.8 1.8zM13.8 10c1-4 4-5.6 7.2-4-3 .3-5.2 1.7-7.2 4zM13.8 10c3.2-.8 5.9 1 6.2 4.5-1.6-2.5-3.6-3.9-6.2-4.5z',
  Calendar: 'M4 5.5h16V20H4zM4 10h16M8 3.5v4M16 3.5v4',
  CalendarClock: `M20 9.5V5.5H4V20h6.5M4 10h9M8 3.5v4M16 3.5v4${circle(17, 17, 4.5)}M17 14.8V17l1.5 1`,
  Camera: `M3.5 7.5h4L9 5h6l1.5 2.5h4v11.5h-17z${circle(12, 13, 3.5)}`,
  Chat: 'M4 5h16v11.5h-9L6.5 20.5v-4H4zM8.5 9.5h7M8.5 12.5h4',
  Check: 'm5 12.5 4.5 4.5L19 7.5',
  ChevronDown: 'm5 9 7 7 7-7',
  ChevronLeft: 'm15 5-7 7 7 7',
  ChevronRight: 'm9 5 7 7-7 7',
  ChevronUp: 'm5 15 7-7 7 7',
  Clock: `${circle(12, 12, 9)}M12 7v5l3.5 2`,
  Close: 'm6 6 12 12M18 6 6 18',
  DoseNotObserved: 'M3 12c2.2-4 5.2-6 9-6s6.8 2 9 6c-2.2 4-5.2 6-9 6s-6.8-2-9-6zM5 4l14 16',
  DoseNotTaken: `${circle(12, 12, 9)}M9 9l6 6M15 9l-6 6`,
  DosePartiallyTaken: `${circle(12, 12, 9)}M12 5a7 7 0 0 1 0 14M12 7a5 5 0 0 1 0 10M12 9a3 3 0 0 1 0 6M12 4v16M13 11v2`,
  DoseTaken: `${circle(12, 12, 9)}M8 12.5l2.8 2.8L16 9.5`,
  Download: 'M12 4v11m-4.5-4.5L12 15l4.5-4.5M4.5 15v5h15v-5',
  Flash: flash,
  FlashOff: `${flash}M4 4l16 16`,
  FlipCamera: 'M4 12a8 8 0 0 1 14-5.3l2 2M20 4v4.7h-4.7M20 12a8 8 0 0 1-14 5.3l-2-2M4 20v-4.7h4.7',
  Help: `${circle(12, 12, 9)}M9.4 9.6a2.6 2.6 0 1 1 3.8 2.3c-.8.5-1.2 1-1.2 1.9M12 16.8v.01`,
  Info: `${circle(12, 12, 9)}M12 11.5v5M12 7.8v.01`,
  History: 'M4 12a8 8 0 1 0 2.5-5.8L4 8.5M4 4v4.5h4.5M12 8v4.5l3 1.8',
  InteractionCarer: `${circle(8.5, 9, 3.5)}M2 20.5c.5-3.7 3-5.5 6.5-5.5s6 1.8 6.5 5.5M18 10.5l-2.9-3a1.9 1.9 0 0 1 2.9-2.4 1.9 1.9 0 0 1 2.9 2.4z`,
  Log: 'M5.5 3.5h13v17h-13zM9 8.5h6M9 12h6M9 15.5h3',
  Minus: 'M5 12h14',
  Notification: 'M6 17v-6a6 6 0 0 1 12 0v6l1.5 1.5h-15zM10 21.5h4',
  Offline: `${cloud}M4 3.5 20.5 21`,
  Phone:
    'M5 4h4l1.5 5L8 10.5a12 12 0 0 0 5.5 5.5L15 13.5l5 1.5v4a1.5 1.5 0 0 1-1.7 1.5A16 16 0 0 1 3.5 5.7 1.5 1.5 0 0 1 5 4z',
  Pill: 'M10.5 20.5a4.95 4.95 0 0 1-7-7l10-10a4.95 4.95 0 0 1 7 7zM8.5 8.5l7 7',
  Pin: `M12 21s7-6.5 7-11.5a7 7 0 0 0-14 0C5 14.5 12 21 12 21z${circle(12, 9.5, 2.5)}`,
  Plus: 'M5 12h14M12 5v14',
  Search: `${circle(10.5, 10.5, 6.5)}M15.3 15.3l5.2 5.2`,
  Settings: `M4 7h7M17 7h3M4 17h3M13 17h7${circle(14, 7, 3)}${circle(10, 17, 3)}`,
  Shift: 'M4 8h16v11.5H4zM9 8V4.5h6V8M4 13h16',
  SingleUser: `${circle(12, 8, 4)}M4 20.5c.7-4 3.8-5.8 8-5.8s7.3 1.8 8 5.8`,
  Spinner: 'M12 3a9 9 0 1 1-9 9',
  SwapAgency: 'M4 8h16m-3.5-3.5L20 8l-3.5 3.5M20 16H4m3.5-3.5L4 16l3.5 3.5',
  Unlinked: `${circle(10, 8, 4)}M2.5 20.5c.6-4 3.4-5.8 7.5-5.8.9 0 1.7.1 2.5.3${circle(17.5, 17.5, 4)}M14.7 14.7l5.6 5.6`,
  Users: `${circle(9, 8, 3.5)}M2.5 20c.5-3.7 3-5.5 6.5-5.5s6 1.8 6.5 5.5M15.8 4.7a3.5 3.5 0 0 1 0 6.6M18 15c2.1.7 3.3 2.4 3.5 5`,
  Visits: 'M3.5 11.5 12 4l8.5 7.5M6 9.5V20h12V9.5M10 20v-5.5h4V20',
  Website: `${circle(12, 12, 9)}M3 12h18M12 3c5.5 5.5 5.5 12.5 0 18M12 3c-5.5 5.5-5.5 12.5 0 18`,
} as const;

/**
 * Taken from the keys, so a new drawing is a valid name at once, and removing one makes the
 * compiler point to the typed places that still use it.
 */
export type IconName = keyof typeof iconPaths;
