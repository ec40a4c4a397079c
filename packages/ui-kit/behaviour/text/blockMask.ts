import { type Mask } from './mask'

export interface BlockMaskProps {
  /** The blocks of the pattern, each with its smallest and its largest number. */
  mask: Record<string, readonly [from: number, to: number]>
  /** The blocks in their places: "MM/dd/yyyy". */
  pattern: string
  /** A complete text must come back unchanged from `format(parse(text))`. */
  format?: (date: Date) => string | undefined
  parse?: (text: string) => Date
}

/** A mask of numbers that have their limits, such as a date. */
export const blockMask = ({ mask, pattern, format, parse }: BlockMaskProps): Mask => ({
  pattern: pattern.replace(/[a-z]/gi, '9'),
  accepts: text =>
    Object.entries(mask).every(([block, [from, to]]) => {
      const start = pattern.indexOf(block)
      const digits = text.slice(start, start + block.length)
      return (
        Number(digits.padEnd(block.length, '9')) >= from && Number(digits.padEnd(block.length, '0')) <= to
      )
    }) &&
    (text.length < pattern.length || !format || !parse || format(parse(text)) === text),
})
