import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Raise a concern', 'the body sites of a concern');
