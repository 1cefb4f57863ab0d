import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Raise a concern', 'accidents, incidents and skin integrity');
