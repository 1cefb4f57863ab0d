import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Clients: pages', 'the search for a client');
