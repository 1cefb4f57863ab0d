/*
 * Checks how people named elsewhere are merged into a directory that has already been downloaded.
 */
import { fetchCaregiversOrManagersSuccess, updateCaregivers } from './caregiversActions';
import { caregiversReducer } from './caregiversReducer';

const person = (id: string, firstname = id) => ({
  id,
  firstname,
  lastname: 'Ellison',
  image_url: null,
  role: 'ROLE_CARER',
});

test('people named elsewhere take the place of their older records, at the end, cut to what is kept', () => {
  const known = caregiversReducer(
    undefined,
    fetchCaregiversOrManagersSuccess(['a', 'b', 'c'].map((id) => person(id))),
  );
  // The added email must not reach the state: none of the expected people has one.
  const named = [person('b', 'Bea'), person('d')].map((one) => ({ ...one, email: 'private@example.com' }));
  const { caregivers } = caregiversReducer(known, updateCaregivers(named));
  expect(caregivers).toEqual([person('a'), person('c'), person('b', 'Bea'), person('d')]);
  // Compares by identity, since an untouched person has to remain the same object.
  expect(caregivers[0]).toBe(known.caregivers[0]);
});
