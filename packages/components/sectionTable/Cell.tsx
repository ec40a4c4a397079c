import { View, type ViewProps } from 'react-native'

/** The width of the last column of an editable table, which has the menus of the rows. In percent. */
const MENU_PERCENTAGE = 5

/** Returns the width of each column between the first one and the menus, in percent. */
export const columnPercentage = (titlePercentage: number, columnCount: number, isEditable: boolean) =>
  (100 - titlePercentage - (isEditable ? MENU_PERCENTAGE : 0)) / columnCount

/** The cell with the menu of a row. `minWidth` keeps it wide enough for a finger. */
export const MenuCell = (props: ViewProps) => (
  <View {...props} style={{ width: `${MENU_PERCENTAGE}%`, minWidth: 24, alignItems: 'center' }} />
)

/** A cell of a `SectionTable`. `percentage` is its share of the table's width. */
export const Cell = ({ percentage, style, ...rest }: ViewProps & { percentage: number }) => (
  <View role="cell" {...rest} style={[{ width: `${percentage}%`, flexShrink: 1 }, style]} />
)
