import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('Report: readings', 'urine tests');
