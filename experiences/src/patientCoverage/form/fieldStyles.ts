import { StyleSheet } from 'react-native'

/** The width of the form, and of a field that stands alone in half of it. */
export const FORM_WIDTH = 675
export const HALF_WIDTH = 326

/** The layout of the coverage form: `field` has to be inside of `row`. */
export const fieldStyles = StyleSheet.create({
  // On a narrow page, the fields of a row are stacked.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 24, maxWidth: '100%' },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 240 },
  halfWidth: { width: HALF_WIDTH, maxWidth: '100%' },
})
