/** Always false: only web pages can wait for an answer like this. */
export const isConfirmed = (_question: string) => false
