/*
 * Exports what placeholderStack builds about recording a blister pack.
 */
import { placeholderStack } from '@/modules/Placeholder/placeholderPage';

export default placeholderStack('Medication', 'recording a blister pack');
