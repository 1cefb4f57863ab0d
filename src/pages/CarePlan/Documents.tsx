import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care plan', 'the documents of the care plan');
