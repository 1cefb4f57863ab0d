import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Assessments', "a client's assessments");
