import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Assessments', 'the variants of an assessment');
