import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Timesheet and leave', 'annual leave');
