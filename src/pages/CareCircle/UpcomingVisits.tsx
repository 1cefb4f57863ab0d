import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Family members', 'the next visits of a client');
