import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Wellbeing report', 'how the client is');
