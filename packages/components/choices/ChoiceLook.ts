import { type TextStyle, type ViewStyle } from 'react-native'

/** The styles of a checkbox or a radio, by its parts. */
export interface ChoiceLook {
  /** The view around all other parts. Some options have a border here, and look like a tile. */
  row: ViewStyle
  /** The square of a checkbox, or the circle of a radio. */
  box: ViewStyle
  /** The size of the mark in a checked box. */
  markSize: number
  label: TextStyle
}
