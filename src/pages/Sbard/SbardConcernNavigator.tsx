import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('SBARD pages', 'the escalation of a concern');
