/**
 * Asks a question in the browser's own dialog, and returns whether the person has confirmed it. Until then the whole
 * page waits.
 */
export const confirmInBrowser = (question: string) => window.confirm(question)
