import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care tasks: pages', 'the tasks of the visit');
