import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Profile picture', 'takes the profile picture');
