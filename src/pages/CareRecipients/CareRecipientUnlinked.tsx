import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Clients: pages', 'a client who is no longer linked');
