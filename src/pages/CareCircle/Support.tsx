import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Family members', 'help for family members');
