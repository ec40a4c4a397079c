/** Phones take no presses while one screen follows another. */
export const ignoreSecondPress = () => () => {}
