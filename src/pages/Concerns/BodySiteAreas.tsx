import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Raise a concern', 'the areas of a body site');
