import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Clients: pages', "a client's details");
