import { type Mask } from './mask'

type Limits = readonly [smallest: number, largest: number]

export interface BlockMaskProps {
  /**
   * The blocks of the pattern, each with the numbers that it may have: `{ MM: [1, 12], dd: [1, 31], yyyy: [1900, 2100]
   * }`.
   */
  limits: Record<string, Limits>
  /** The blocks in their places: "MM/dd/yyyy". */
  pattern: string
  /** With these two, a complete text counts as valid only if `format(parse(text))` gives the same text. */
  format?: (date: Date) => string | undefined
  parse?: (text: string) => Date
}

/** Whether a block of this length can still get a number within the limits, if perhaps only its first digits are typed. */
const canReach = ([smallest, largest]: Limits, typedDigits: string, length: number) => {
  const lowestPossible = Number(typedDigits.padEnd(length, '0'))
  const highestPossible = Number(typedDigits.padEnd(length, '9'))
  return highestPossible >= smallest && lowestPossible <= largest
}

/** The mask for a text of several numbers that each have their limits, such as a date. */
export const blockMask = ({ limits, pattern, format, parse }: BlockMaskProps): Mask => ({
  pattern: pattern.replace(/[a-z]/gi, '9'),
  accepts: text => {
    const areBlocksValid = Object.entries(limits).every(([block, blockLimits]) => {
      const start = pattern.indexOf(block)
      return canReach(blockLimits, text.slice(start, start + block.length), block.length)
    })
    if (!areBlocksValid) return false

    const isComplete = text.length === pattern.length
    if (!isComplete || !format || !parse) return true
    // Finds days that a month lacks: February 30 is read as March 1 or 2.
    return format(parse(text)) === text
  },
})
