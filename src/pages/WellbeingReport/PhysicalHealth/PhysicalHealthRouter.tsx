/*
 * Builds the physical health section with the shared `healthNotesSection`.
 */
import { healthNotesSection } from '../healthNotesSection';

export default healthNotesSection('physical_health');
