/**
 * Resolves once the timer fires; it never rejects and can't be cancelled.
 */
export const wait = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms))
