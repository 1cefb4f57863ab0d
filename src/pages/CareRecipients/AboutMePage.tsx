import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Clients: pages', 'what a client says of themselves');
