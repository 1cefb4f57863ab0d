export const GeneralObservationScreen = {
  LIST_OBSERVATIONS: 'ListObservations',
  GENERAL_OBSERVATION: 'GeneralObservationForm',
  NOTE_TAKING: 'GeneralObservation-NoteTaking',
  CAMERA: 'GeneralObservation-Camera',
} as const;

declare module '@/navigation/routeParams' {
  interface RouteParams {
    /** Without an id it is a new note. */
    GeneralObservationForm: { editedId?: string } | undefined;
  }
}
