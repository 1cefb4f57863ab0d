import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Assessments', 'an assessment with a score');
