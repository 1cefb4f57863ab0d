/*
 * Names the stack's two routes for its navigator and header buttons.
 */
import { WellbeingStackScreen } from '../reportRoutes';

export const checkerRoutes = {
  checker: WellbeingStackScreen.NHSCovid19SymptomChecker,
  note: 'OtherNHSSymptomChecker-NoteTaking',
} as const;
