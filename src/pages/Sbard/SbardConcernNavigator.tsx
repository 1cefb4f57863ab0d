import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('SBARD pages', 'the escalation of a concern');
