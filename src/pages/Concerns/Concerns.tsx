import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('Raise a concern', 'accidents, incidents and skin integrity');
