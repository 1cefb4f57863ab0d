/*
 * Checks `findFreeEdge` for a height of 60 from 828 upwards: with button and tabs taken, the edge
 * moves to 780 - 8 = 772, then to 704 - 8 = 696.
 */
import { findFreeEdge } from './pressableParts';

const tabs = { top: 780, bottom: 844 };
const button = { top: 704, bottom: 764 };

test.each([
  ['stands where it is wanted', [], 828],
  ['above the lowest bar', [tabs], 772],
  ['above a button that the first place would cover', [button, tabs], 696],
  ['in the head of a page full of buttons', [{ top: 0, bottom: 844 }], 140],
  ['below a button that is high enough', [{ top: 600, bottom: 660 }, tabs], 772],
])('a message %s', (_, taken, edge) => {
  expect(findFreeEdge(taken, 828, 60)).toBe(edge);
});
