import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Shifts', 'the notes of a shift');
