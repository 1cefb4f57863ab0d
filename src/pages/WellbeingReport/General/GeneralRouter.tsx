import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('Wellbeing report', 'general notes');
