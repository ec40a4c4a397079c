/*
 * Builds the kit's text components with `createText`, which merges the defaults, the caller's
 * defined properties and the fixed ones, in that order, and hands the result to a mapping
 * function. `mapTextProps` turns tokens into styles; components with a `size` pass through `sized`
 * first, which derives the type scale from it.
 */
import { capitalize } from '@zelto/utils/texts'
import { createText } from '../../core/createText'
import { type TypeScale } from '../../core/tokens'
import { mapTextProps, TEXT_DEFAULT_STYLES, type TextLook } from './mapTextProps'

const standard = { family: 'standard' } as const

/** A type scale that is named by a word and a size. */
const sized =
  (scaleOf: (size: never) => string) =>
  ({ size, ...look }: TextLook & { size?: unknown }) =>
    mapTextProps({ ...look, typeScale: scaleOf(size as never) as TypeScale })

/**
 * Leaves out `typeScale`, because `sized` overwrites it with the one for `size`.
 */
type Sized<Size> = Omit<TextLook, 'typeScale'> & { size?: Size }

export const Text = createText<TextLook>('Text', mapTextProps, TEXT_DEFAULT_STYLES)

export type BodySize = 'small' | 'medium' | 'large'
/**
 * Size "medium" becomes the scale `bodyMedium`: letters of 16 points on lines of 24.
 */
export const BodyText = createText<Sized<BodySize>, 'family'>(
  'BodyText',
  sized((size: BodySize) => `body${capitalize(size)}`),
  { ...TEXT_DEFAULT_STYLES, size: 'medium' } as Sized<BodySize>,
  standard,
)

export const CaptionText = createText('CaptionText', mapTextProps<TextLook>, TEXT_DEFAULT_STYLES, {
  ...standard,
  typeScale: 'caption',
})

// Larger texts grow less with the font: on a narrow phone long words wouldn't fit into a line.
const heading = { accessibilityRole: 'header', maxFontSizeMultiplier: 1.5, color: 'heading' }
/**
 * Must be spread after `heading` to replace its 1.5. A display text of 40 points then grows to 48
 * at most.
 */
const largest = { maxFontSizeMultiplier: 1.2 }

export const HeadingText = createText<Sized<1 | 2 | 3>, 'family'>(
  'HeadingText',
  sized((size: number) => `h${size}`),
  { ...TEXT_DEFAULT_STYLES, ...heading, size: 1 } as Sized<1>,
  standard,
)

export const DisplayText = createText<Sized<1>, 'family'>(
  'DisplayText',
  sized((size: number) => `display${size}`),
  { ...TEXT_DEFAULT_STYLES, ...heading, ...largest, size: 1 } as Sized<1>,
  standard,
)

/**
 * The scale is only a default here, so callers may choose another, but not another family.
 */
export const DecorativeText = createText(
  'DecorativeText',
  mapTextProps<TextLook>,
  { ...TEXT_DEFAULT_STYLES, ...largest, typeScale: 'display1' },
  { family: 'decorative' },
)

export const ErrorText = createText('ErrorText', mapTextProps<TextLook>, TEXT_DEFAULT_STYLES, {
  ...standard,
  color: 'funcRed700',
})
