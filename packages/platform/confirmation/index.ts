/** Only web pages ask this way. */
export const isConfirmed = (_question: string) => false
