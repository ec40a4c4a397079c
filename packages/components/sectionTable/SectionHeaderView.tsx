/*
 * Renders the column titles of a table as one row: the title cell, a cell for each column and, in
 * an editable table, an empty cell above the row menus. The widths are percentages from the
 * helpers in `Cell`, so rows line up with this header only if they use the same title percentage,
 * column count and `isEditable`.
 */
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { Cell, columnPercentage, MenuCell } from './Cell'

/** Styles to add to the texts: `title` to those of the first column, `columns` to all others. */
export interface ContentStyle {
  title?: StyleProp<TextStyle>
  columns?: StyleProp<TextStyle>
}

interface Props {
  title: MessageDescriptor
  /**
   * The `id` of each message is its React key, so two columns can't share a message.
   */
  columns: readonly MessageDescriptor[]
  /**
   * The other columns split the rest evenly. With 35 and three columns, each gets (100 - 35 - 5) /
   * 3 = 20 percent in an editable table, and about 21.7 in one that isn't.
   */
  titleCellWidthPercentage: number
  isEditable?: boolean
  style?: StyleProp<ViewStyle>
  contentStyle?: ContentStyle
}

/** The header row of a `SectionTable`. */
export const SectionHeaderView = ({
  title,
  columns,
  titleCellWidthPercentage,
  isEditable = false,
  style,
  contentStyle = {},
}: Props) => {
  const theme = useTheme()
  // Comes first in the style arrays, so `contentStyle` can override the font and the gap on the
  // right.
  const bold = { ...getFontFamilyAndWeight('Standard', 'bold'), paddingRight: 12 }
  const titleLook = {
    fontSize: theme.sectionTableHeaderTitleFontSize,
    color: theme.sectionTableHeaderTitleColor,
  }
  const columnLook = { fontSize: theme.sectionTableHeaderFontSize, color: theme.sectionTableHeaderTextColor }
  return (
    <View
      role="row"
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          width: '100%',
          borderBottomWidth: theme.sectionTableBorderWidth,
          borderBottomColor: theme.sectionTableBorderColor,
        },
        style,
      ]}
    >
      <Cell role="columnheader" percentage={titleCellWidthPercentage}>
        <Base message={title} style={[bold, titleLook, contentStyle.title]} />
      </Cell>
      {columns.map(column => (
        <Cell
          key={column.id}
          role="columnheader"
          percentage={columnPercentage(titleCellWidthPercentage, columns.length, isEditable)}
        >
          <Base message={column} style={[bold, columnLook, contentStyle.columns]} />
        </Cell>
      ))}
      {isEditable && <MenuCell />}
    </View>
  )
}
