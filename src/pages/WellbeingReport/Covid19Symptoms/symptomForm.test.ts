/*
 * Checks that "none" and the symptoms displace each other, that a second tap unticks, and that new
 * choices go last.
 */
import { toggleSymptom } from './symptomForm';

test.each([
  [['fever'], 'none', ['none']],
  [['none'], 'dry cough', ['dry cough']],
  [['none'], 'none', []],
  [['sore throat'], 'fever', ['sore throat', 'fever']],
  [['sore throat', 'fever'], 'sore throat', ['fever']],
])('after %j, a tap on "%s" leaves %j', (before, tapped, after) => {
  expect(toggleSymptom(before, tapped)).toEqual(after);
});
