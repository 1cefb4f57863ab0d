export const GeneralObservationScreen = {
  LIST_OBSERVATIONS: 'ListObservations',
  GENERAL_OBSERVATION: 'GeneralObservationForm',
  NOTE_TAKING: 'GeneralObservation-NoteTaking',
  CAMERA: 'GeneralObservation-Camera',
} as const;
