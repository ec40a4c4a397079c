/** Always false: only web pages can wait for an answer like this. */
export const confirmInBrowser = (_question: string) => false
