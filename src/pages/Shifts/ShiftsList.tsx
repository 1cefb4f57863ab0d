import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Shifts', "the carer's shifts of a day");
