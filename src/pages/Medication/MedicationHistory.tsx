/*
 * Exports the page that placeholderPage builds about the doses given so far.
 */
import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Medication', 'the doses given so far');
