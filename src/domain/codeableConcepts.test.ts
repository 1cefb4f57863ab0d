/*
 * Checks, row by row, the order in which codeableConceptToString looks for something to show.
 */
import { codeableConceptToString } from './codeableConcepts';
import { SNOMED_CT_SYSTEM } from './snomed';

const other = { system: 'other', display: 'Tea' };

// In the fourth row the SNOMED coding has an empty display, yet 'Tea' from the other system does
// not step in.
test.each([
  ['My tea', { text: 'My tea', coding: [other] }],
  ['Inexpressible concept', { coding: [] }],
  ['Black tea', { coding: [other, { system: SNOMED_CT_SYSTEM, display: 'Black tea' }] }],
  ['Missing display value for coding system', { coding: [other, { system: SNOMED_CT_SYSTEM, display: '' }] }],
  ['Tea', { coding: [other] }],
  ['Missing coding display value', { coding: [{ system: 'other' }] }],
])('"%s"', (text, concept) => {
  expect(codeableConceptToString(concept)).toBe(text);
});
