/*
 * Exports what placeholderPage makes of a title and a description.
 */
import { placeholderPage } from '@/modules/Placeholder/placeholderPage';

export default placeholderPage('Medication', 'where a medication is applied');
