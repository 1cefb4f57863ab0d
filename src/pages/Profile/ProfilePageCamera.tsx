/*
 * Opens the camera and dispatches the saved picture's URI for upload as the profile picture.
 */
import { useDispatch } from 'react-redux';
import { uploadProfilePicture } from '@/state/profile/profileActions';
import { Camera } from '@/ui/media/Camera';

export default function ProfilePageCamera() {
  const dispatch = useDispatch();
  return <Camera onSavePicture={({ uri }) => dispatch(uploadProfilePicture({ path: uri }))} />;
}
