import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Shifts', 'a shift');
