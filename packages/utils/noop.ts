/**
 * Ignores its arguments and returns undefined, so it fits any callback.
 */
export const noop: (...anything: unknown[]) => void = () => {}
