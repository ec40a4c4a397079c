import { type TextStyle, type ViewStyle } from 'react-native'

/** The styles of an option, by its parts. */
export interface ChoiceLook {
  /** The row that contains all other parts. */
  tile: ViewStyle
  /** The square of a checkbox, or the circle of a radio. */
  box: ViewStyle
  /** The size of the mark in a checked box. */
  markSize: number
  label: TextStyle
}
