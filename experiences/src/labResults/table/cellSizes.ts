import { StyleSheet } from 'react-native'

export const LABEL_WIDTH = 250
export const COLUMN_WIDTH = 115

const fixed = (width: number) => ({ flexGrow: 0, flexShrink: 0, flexBasis: width, minWidth: width })

/** The columns of all panels stand below each other. */
export const cellSizes = StyleSheet.create({ label: fixed(LABEL_WIDTH), column: fixed(COLUMN_WIDTH) })
