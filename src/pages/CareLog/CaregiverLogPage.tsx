import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care log', 'the reports of one carer');
