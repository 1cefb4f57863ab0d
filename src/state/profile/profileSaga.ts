import { placeholder } from '@/utils/placeholder';

export function* profileSaga() {
  placeholder('Profile picture', 'changes the profile picture');
}
