import { StyleSheet } from 'react-native'

/** For forms whose fields stand side by side, and below each other on a narrow window. */
export const formStyles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 24 },
  /** Three of them fill a row. */
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 200 },
  // A larger font needs more.
  button: { minWidth: 80, paddingHorizontal: 8, alignSelf: 'flex-start' },
})
