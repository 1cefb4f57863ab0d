import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care log', 'a submitted report');
