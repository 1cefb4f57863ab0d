import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care plan', "a client's care plan");
