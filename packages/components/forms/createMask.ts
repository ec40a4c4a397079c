import { blockMask, type BlockMaskProps } from '@zelto/ui-kit/behaviour/text/blockMask'
import { type Mask } from '@zelto/ui-kit/behaviour/text/mask'

/** The properties of a field that accepts only digits in a given format. Without them it accepts any text. */
export interface MaskProps extends Partial<Omit<BlockMaskProps, 'limits'>> {
  /** Accepts a date or another group of numbers. Each number has limits: see `BlockMaskProps`. */
  isMasked?: boolean
  /** Accepts digits, such as those of a phone number. */
  isMaskedMobile?: boolean
  /**
   * With `isMasked`, the limits of each number. With `isMaskedMobile`, the format, with a 9 for each digit: "999-999-9999".
   */
  mask?: BlockMaskProps['limits'] | string
}

/** Returns the mask that a field's properties describe, or undefined for a field that accepts any text. */
export const createMask = ({
  isMasked,
  isMaskedMobile,
  mask = '',
  pattern = '',
  format,
  parse,
}: MaskProps): Mask | undefined => {
  if (isMasked) return blockMask({ limits: mask as BlockMaskProps['limits'], pattern, format, parse })
  return isMaskedMobile ? { pattern: String(mask) } : undefined
}
