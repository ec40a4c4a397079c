import { StyleSheet } from 'react-native'

export const FORM_WIDTH = 675
/** For elements with a fixed width in one half of the form. The fields of a row are a little narrower, because of their gap. */
export const HALF_WIDTH = 326

/** The layout of the coverage form: `field` has to be inside of `row`. */
export const fieldStyles = StyleSheet.create({
  // On a narrow page, the fields of a row are stacked.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 24, maxWidth: '100%' },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 240 },
  halfWidth: { width: HALF_WIDTH, maxWidth: '100%' },
})
