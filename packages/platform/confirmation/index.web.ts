/** Asks in the browser's own dialog. The page stands still until it is answered. */
export const isConfirmed = (question: string) => window.confirm(question)
