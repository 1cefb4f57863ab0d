import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('Report: intake and toilet', 'medicines taken');
