/*
 * Computes the contrast between the border colours of inputs and two backgrounds, and fails if an
 * edge is too faint on either. Both colours are turned into luminances first, and the table makes
 * each edge a test of its own.
 */
import { Theme } from '@zelto/theme/theme'
import { designTokens } from '@zelto/tokens/designTokens'
import { getBorderColor } from '@zelto/ui-kit/components/input/inputState'
import { colors } from '@zelto/ui-kit/core/tokens'

const { base } = designTokens

/** How bright a colour is, from 0 to 1, as the guidelines for accessible content (WCAG) define it. */
const luminance = (color: string) => {
  // Takes the first three runs of digits as red, green and blue, so a colour has to be written
  // like `rgb(0, 90, 180)`. In a hex colour, the digits found would be wrong or missing.
  const [red, green, blue] = color.match(/\d+/g)!.map(text => {
    const channel = Number(text) / 255
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4
  }) as [number, number, number]
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

const contrast = (one: string, other: string) => {
  // Sorted, so the order of the arguments doesn't matter. Black and white give 1.05 / 0.05 = 21,
  // equal colours 1.
  const [darker, brighter] = [luminance(one), luminance(other)].sort((a, b) => a - b) as [number, number]
  return (brighter + 0.05) / (darker + 0.05)
}

/** What shows people with low vision where a field or a box is. */
const EDGES: [name: string, color: string][] = [
  ["the app's fields, checkboxes and radios", Theme.inputBorderColor],
  ["the app's focused field", Theme.primaryColor],
  ["the library's fields", base.inputBorderColor],
  ["the library's focused field", base.inputFocusColor],
  ["the library's wrong field", base.inputErrorBorderColor],
  ["the library's growing field", base.growingTextboxBorderColor],
  ["the library's list of chosen texts", base.multiselectMainBorderColor],
  ["the library's filter", base.binaryFilterBorderColor],
  ["the library's checkboxes", base.checkboxBorderColor],
  ["the library's radios", base.radioInputBorderColor],
  ["the kit's fields, checkboxes and radios", colors[getBorderColor('idle')]],
  ["the kit's focused field", colors[getBorderColor('focused')]],
  ["the kit's wrong field", colors[getBorderColor('error')]],
]

test.each(EDGES)('can be seen on cards and on the ground of pages: %s', (_, edge) => {
  // WCAG asks for at least 3 to 1 for the parts that make a control recognizable.
  for (const ground of [base.defaultBackground, base.pageBackground])
    expect(contrast(edge, ground)).toBeGreaterThanOrEqual(3)
})
