/*
 * Exports a placeholder page made from a title and a description.
 */
import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Care log', 'reports and visits for family members');
