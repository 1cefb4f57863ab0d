/*
 * Exports the page that placeholderPage builds about a given pack.
 */
import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Medication', 'a blister pack that was given');
