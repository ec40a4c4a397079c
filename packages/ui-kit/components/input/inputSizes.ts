export type InputVariant = 'large' | 'small'

/** The type scale of a field's text. */
export const VARIANT_TO_INPUT_SCALE = { large: 'inputLarge', small: 'inputSmall' } as const

export const mapVariantToInputScale = (variant: InputVariant = 'large') =>
  VARIANT_TO_INPUT_SCALE[variant] ?? VARIANT_TO_INPUT_SCALE.large

/** The size of a field's box, in units of the spacing scale. */
export const getInputSizeContext = (variant?: InputVariant) =>
  variant === 'small'
    ? { paddingHorizontal: 2, paddingVertical: 1, height: 4.5 }
    : { paddingHorizontal: 2, paddingVertical: 1.5, height: 6 }
