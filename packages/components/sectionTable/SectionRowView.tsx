import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactElement } from 'react'
import { useIntl } from 'react-intl'
import { type TextStyle, View } from 'react-native'
import { EditMenu, type EditMenuOption } from '../menus/EditMenu'
import { Tooltip } from '../menus/Tooltip'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { Cell, columnPercentage, MenuCell } from './Cell'
import { type ContentStyle } from './SectionHeaderView'
import { ShowMoreText } from './ShowMoreText'

/** What a tooltip beside the title of a row says, and its size. */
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
  /** Stands under the title and the description. */
  titleCell?: ReactElement
  /** By the headers of their columns, in the person's language. */
  columnCells: Record<string, string | ReactElement>
}

interface Props {
  row: SectionRowData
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

const cellStyle = { paddingRight: 20 }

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
  const { title, description, moreInfo, titleCell, columnCells } = row
  const textLook: TextStyle = { fontSize: theme.sectionRowTextFontSize, color: theme.sectionRowTextFontColor }
  const showCell = (value?: string | ReactElement) =>
    typeof value === 'string' ? (
      <Base style={[getFontFamilyAndWeight('Standard', '300'), textLook, contentStyle.columns]}>{value}</Base>
    ) : (
      value
    )
  return (
    <View
      role="row"
      testID="row-container"
      style={{
        flexDirection: 'row',
        alignItems: 'flex-start',
        width: '100%',
        zIndex,
        borderBottomWidth: isSeparatorVisible ? theme.sectionTableBorderWidth : 0,
        borderBottomColor: theme.sectionTableBorderColor,
      }}
    >
      <Cell testID="title-cell-container" percentage={titleCellWidthPercentage} style={cellStyle}>
        {!!title && (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4, zIndex: 999 }}>
            <Base
              style={[
                getFontFamilyAndWeight('Standard', 'bold'),
                textLook,
                { flexShrink: 1, minWidth: 0 },
                contentStyle.title,
              ]}
            >
              {title}
            </Base>
            {moreInfo && (
              <Tooltip
                popoverContent={moreInfo.text}
                popoverWidth={moreInfo.popoverWidth}
                popoverHeight={moreInfo.popoverHeight}
                popoverLeft={moreInfo.popoverLeft}
              />
            )}
          </View>
        )}
        {!!description && (
          <View style={{ marginTop: 3 }}>
            <ShowMoreText value={description} />
          </View>
        )}
        {titleCell}
      </Cell>
      {columns.map(column => (
        <Cell
          key={column.id}
          testID={`column${column.id}-cell-container`}
          percentage={columnPercentage(titleCellWidthPercentage, columns.length, isEditable)}
          style={cellStyle}
        >
          {showCell(columnCells[intl.formatMessage(column)])}
        </Cell>
      ))}
      {isEditable && (
        <MenuCell role="cell">
          <EditMenu options={editMenuOptions} onSelect={option => onEditMenuButtonClick?.(option, row)} />
        </MenuCell>
      )}
    </View>
  )
}
