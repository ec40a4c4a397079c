import { StyleSheet } from 'react-native'

/** The styles of forms whose fields are side by side, or below each other in a narrow window. */
export const formStyles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 24 },
  /** Up to three fields fit into a row. */
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 200 },
  // Only a minimum, since the text may have larger letters.
  button: { minWidth: 80, paddingHorizontal: 8, alignSelf: 'flex-start' },
})
