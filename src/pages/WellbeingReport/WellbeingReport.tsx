import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('Wellbeing report', 'how the client is');
