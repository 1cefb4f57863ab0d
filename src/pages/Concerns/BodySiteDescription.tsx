import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Raise a concern', 'the description of a body site');
