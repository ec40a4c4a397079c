import { blockMask, type BlockMaskProps } from '@zelto/ui-kit/behaviour/text/blockMask'
import { type Mask } from '@zelto/ui-kit/behaviour/text/mask'

/** The properties of a field for digits in a given format. Without them it is a field for any text. */
export interface MaskProps extends Partial<Omit<BlockMaskProps, 'limits'>> {
  /** For a date or another group of numbers. Each number has limits: see `BlockMaskProps`. */
  isMasked?: boolean
  /** For digits without limits, such as those of a phone number. */
  isMaskedMobile?: boolean
  /**
   * With `isMasked`, the limits of each number. With `isMaskedMobile`, the format, with a 9 for each digit: "999-999-9999".
   */
  mask?: BlockMaskProps['limits'] | string
}

/** Returns the mask that a field's properties describe, or undefined for a field for any text. */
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
