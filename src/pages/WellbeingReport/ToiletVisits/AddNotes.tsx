import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';

/** The last step of most forms of the section. */
export const AddNotes = () => <NoteTakingScreen buttonTitle="wellbeing_report.add_notes" />;
