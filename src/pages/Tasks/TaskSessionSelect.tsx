import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care tasks: pages', 'choosing a session');
