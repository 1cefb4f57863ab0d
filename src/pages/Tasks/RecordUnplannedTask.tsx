import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care tasks: pages', 'a task that was not planned');
