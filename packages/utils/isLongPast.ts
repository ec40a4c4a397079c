const LONGEST_MS = 24 * 60 * 60_000

/** What somebody entered or was told more than a day ago is about other things than those of now. */
export const isLongPast = (time: number) => time < Date.now() - LONGEST_MS
