/** Of what is stored. A slice's migration is told that of the phone. */
export const formatVersion = 11;
