import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Messages from the agency', "the agency's messages");
