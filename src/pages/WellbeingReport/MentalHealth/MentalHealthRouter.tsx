/*
 * Makes the mental_health section with the shared builder healthNotesSection.
 */
import { healthNotesSection } from '../healthNotesSection';

export default healthNotesSection('mental_health');
