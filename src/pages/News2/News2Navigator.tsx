import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('NEWS2 pages', 'the early-warning score');
