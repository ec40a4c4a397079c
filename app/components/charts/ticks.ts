// The labels of a chart's axes: how much room they need, and which of them fit beside each other.

/** The widths of letters, as parts of their font size: estimates for short labels such as "May 12", which have few capitals. */
const LETTER_WIDTH = 0.54
const OTHER_WIDTHS: Partial<Record<string, number>> = {
  ...Object.fromEntries([..." '.,/ijlt"].map(letter => [letter, 0.35])),
  ...Object.fromEntries([...'mwMW'].map(letter => [letter, 0.85])),
}

/** Estimates the width of a text, since React Native can't measure one before it is drawn. */
export const estimateTextWidth = (text: string, fontSize: number) =>
  [...text].reduce((sum, letter) => sum + (OTHER_WIDTHS[letter] ?? LETTER_WIDTH), 0) * fontSize

/** A label of an axis, with a line across the chart. */
export interface Tick {
  text: string
  /** The distance from the left edge of the chart for the x axis, or from its top for the y axis. */
  at: number
}

/** Returns every tick, or if their labels would overlap, every second one, or every third one, and so on. */
export const withoutOverlaps = (ticks: Tick[], sizeOf: (tick: Tick) => number, step = 1): Tick[] => {
  const candidates = ticks.filter((_, index) => index % step === 0)
  const hasOverlap = candidates.some((tick, index) => {
    const previous = candidates[index - 1]
    return previous && Math.abs(tick.at - previous.at) < (sizeOf(tick) + sizeOf(previous)) / 2
  })
  return hasOverlap ? withoutOverlaps(ticks, sizeOf, step + 1) : candidates
}
