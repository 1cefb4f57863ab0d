import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care tasks: pages', 'the checklist of a session');
