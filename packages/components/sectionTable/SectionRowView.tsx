import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactElement } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { EditMenu, type EditMenuOption } from '../menus/EditMenu'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { Cell, columnPercentage, MenuCell } from './Cell'
import { type ContentStyle } from './SectionHeaderView'
import { TitleCell } from './TitleCell'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', width: '100%' },
  cell: { paddingRight: 20 },
})

/** The content and the size of a tooltip beside the title of a row. */
interface SectionRowMoreInfo {
  text: MessageDescriptor | ReactElement
  popoverWidth: number
  popoverHeight?: number
  popoverLeft?: number
}

export interface SectionRowData {
  title: string
  description?: string
  moreInfo?: SectionRowMoreInfo
  /** Shown below the title and the description. */
  titleCell?: ReactElement
  /**
   * The other cells, by the header of their column. The key is the header as it is shown, in the current language, so each
   * header has to be different.
   */
  columnCells: Record<string, string | ReactElement>
}

interface Props {
  row: SectionRowData
  /** The headers of all columns but the first. */
  columns: readonly MessageDescriptor[]
  titleCellWidthPercentage: number
  /** Adds a menu at the end of the row. */
  isEditable?: boolean
  editMenuOptions?: readonly EditMenuOption[]
  onEditMenuButtonClick?: (option: EditMenuOption, row: SectionRowData) => void
  contentStyle?: ContentStyle
  zIndex?: number
  isSeparatorVisible?: boolean
}

/** A row of a `SectionTable`. */
export const SectionRowView = ({
  row,
  columns,
  titleCellWidthPercentage,
  isEditable = false,
  editMenuOptions,
  onEditMenuButtonClick,
  contentStyle = {},
  zIndex,
  isSeparatorVisible = true,
}: Props) => {
  const theme = useTheme()
  const intl = useIntl()
  const cellWidth = columnPercentage(titleCellWidthPercentage, columns.length, isEditable)
  const textStyle = [
    getFontFamilyAndWeight('Standard', '300'),
    { fontSize: theme.sectionRowTextFontSize, color: theme.sectionRowTextFontColor },
    contentStyle.columns,
  ]
  return (
    <View
      role="row"
      testID="row-container"
      style={[
        styles.row,
        {
          zIndex,
          borderBottomWidth: isSeparatorVisible ? theme.sectionTableBorderWidth : 0,
          borderBottomColor: theme.sectionTableBorderColor,
        },
      ]}
    >
      <TitleCell row={row} widthPercentage={titleCellWidthPercentage} titleStyle={contentStyle.title} />
      {columns.map(column => {
        const cell = row.columnCells[intl.formatMessage(column)]
        return (
          <Cell
            key={column.id}
            testID={`column${column.id}-cell-container`}
            percentage={cellWidth}
            style={styles.cell}
          >
            {typeof cell === 'string' ? <Base style={textStyle}>{cell}</Base> : cell}
          </Cell>
        )
      })}
      {isEditable && (
        <MenuCell role="cell">
          <EditMenu options={editMenuOptions} onSelect={option => onEditMenuButtonClick?.(option, row)} />
        </MenuCell>
      )}
    </View>
  )
}
