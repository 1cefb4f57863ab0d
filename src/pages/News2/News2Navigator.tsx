import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('NEWS2 pages', 'the early-warning score');
