import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type EditMenuOption } from '../menus/EditMenu'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { type ContentStyle, SectionHeaderView } from './SectionHeaderView'
import { type SectionRowData, SectionRowView } from './SectionRowView'

interface Props {
  /** The header of the first column, which has the titles of the rows. */
  title: MessageDescriptor
  columns: readonly MessageDescriptor[]
  /** Without this array, the table says that there is no data. An empty one shows only the header. */
  rows?: readonly SectionRowData[]
  noDataMessage?: MessageDescriptor
  /** Adds a menu to each row. */
  isEditable?: boolean
  titleCellWidthPercentage?: number
  contentStyles?: { row?: ContentStyle; header?: ContentStyle }
  editMenuOptions?: readonly EditMenuOption[]
  onEditMenuButtonClick?: (option: EditMenuOption, row: SectionRowData, index: number) => void
  /** Added to the header row. */
  style?: StyleProp<ViewStyle>
}

const NoDataRow = ({ message }: { message: MessageDescriptor }) => {
  const theme = useTheme()
  return (
    <View
      role="row"
      testID="no-data"
      style={{
        borderBottomWidth: theme.sectionTableBorderWidth,
        borderBottomColor: theme.sectionTableBorderColor,
      }}
    >
      <View role="cell">
        <Base
          message={message}
          style={{
            ...getFontFamilyAndWeight('Standard', 'bold'),
            fontSize: theme.sectionTableNoDataTextFontSize,
            color: designTokens.primitives.color.carbonGray600,
          }}
        />
      </View>
    </View>
  )
}

/** A table for staff. Each row has a title with a description in its first column, and a menu if the table is editable. */
export const SectionTable = ({
  title,
  columns,
  rows,
  noDataMessage = messages['sectionTable.noDataMessage'],
  isEditable = false,
  titleCellWidthPercentage = 50,
  contentStyles = {},
  editMenuOptions,
  onEditMenuButtonClick,
  style,
}: Props) => {
  const tableProps = { columns, titleCellWidthPercentage, isEditable }
  return (
    <View role="table" accessibilityLabel={useMessageText(title)} style={{ width: '100%' }}>
      <SectionHeaderView {...tableProps} title={title} style={style} contentStyle={contentStyles.header} />
      {rows?.map((row, index) => (
        <SectionRowView
          key={`${title.id}-row-${index}`}
          {...tableProps}
          row={row}
          // A menu or tooltip of a row opens over the rows below, so each row lies above the next.
          zIndex={10 * rows.length - index}
          contentStyle={contentStyles.row}
          editMenuOptions={editMenuOptions}
          onEditMenuButtonClick={option => onEditMenuButtonClick?.(option, row, index)}
        />
      ))}
      {!rows && <NoDataRow message={noDataMessage} />}
    </View>
  )
}
