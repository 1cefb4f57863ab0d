import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care log', 'the submitted reports');
