import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('Report: coronavirus', 'the NHS symptom checker');
