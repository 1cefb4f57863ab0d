/*
 * Exports the page that placeholderPage builds about recording a dose.
 */
import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Medication', 'recording a dose');
