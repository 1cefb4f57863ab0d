import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Clients: pages', 'what matters most about a client');
