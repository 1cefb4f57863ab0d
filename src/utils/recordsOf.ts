import { isObject } from './isObject';

/** The records of what should be a list of them: nothing else in it, and none when it is no list. */
export const recordsOf = <Item>(list: unknown): Item[] =>
  (Array.isArray(list) ? list.filter(isObject) : []) as Item[];
