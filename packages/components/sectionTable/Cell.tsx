import { View, type ViewProps } from 'react-native'

/** What the menu at the end of each row takes of an editable table, in percent. */
const MENU_PERCENTAGE = 5

/** The width of each column but the first one, in percent. */
export const columnPercentage = (titlePercentage: number, columnCount: number, isEditable: boolean) =>
  (100 - titlePercentage - (isEditable ? MENU_PERCENTAGE : 0)) / columnCount

/** The place of the menu, which stays wide enough for a finger. */
export const MenuCell = (props: ViewProps) => (
  <View {...props} style={{ width: `${MENU_PERCENTAGE}%`, minWidth: 24, alignItems: 'center' }} />
)

/** A cell that takes so many percent of the table's width. */
export const Cell = ({ percentage, style, ...rest }: ViewProps & { percentage: number }) => (
  <View role="cell" {...rest} style={[{ width: `${percentage}%`, flexShrink: 1 }, style]} />
)
