const DAY_MS = 24 * 60 * 60_000

/** Drafts, readings and guidance that are older than a day no longer fit the person's situation. */
export const isOverADayAgo = (time: number) => time < Date.now() - DAY_MS
