import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care plan', 'a category of the care plan');
