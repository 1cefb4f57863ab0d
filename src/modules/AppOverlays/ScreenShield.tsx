/** Draws nothing: the controls themselves tell the second half of a double tap. */
export const ScreenShield = () => null;
