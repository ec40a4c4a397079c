/*
 * Draws the open list of a `MultiSelect` as themed rows that act as checkboxes. It holds no state:
 * the selection decides which rows are checked, `keys` decides which one is highlighted, and a
 * press goes back to the owner through `onToggle`. The row index links an item to its keyboard
 * props, so `items` has to be the same array, in the same order, that the owner counted for
 * `useRowKeys`.
 */
import { keepColors } from '@zelto/theme/keepColors'
import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { FieldPane } from '@zelto/ui-kit/behaviour/FieldPane'
import { keepsFocus } from '@zelto/ui-kit/behaviour/keepsFocus'
import { PaneRows } from '@zelto/ui-kit/behaviour/PaneRows'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { Text, View, type ViewProps } from 'react-native'
import { CheckMark } from '../choices/Checkbox'
import { checkboxLook } from '../choices/checkboxLook'
import { EmptyMessage } from '../comboBox/EmptyMessage'
import { useTheme } from '../styled'
import { type MultiSelectItem, type Selection } from './selection'

/**
 * Used both as the left padding of the label and as the left margin of the separator, so the line
 * starts exactly under the text. The mark is positioned absolutely and takes up no room itself, so
 * a smaller value would let the label run into it.
 */
const INDENT = 33

interface RowProps {
  item: MultiSelectItem
  isSelected: boolean
  /** Whether the arrow keys have reached this row. */
  isActive: boolean
  /**
   * The last row draws no separator.
   */
  isLast: boolean
  onPress: () => void
  /**
   * Spread after the row's own role, label and `onPress`, so a prop of the same name in here wins.
   * `style` is set after the spread: a style passed in here is dropped, even while the row isn't
   * active.
   */
  rowProps: ViewProps
}

const ItemRow = ({ item, isSelected, isActive, isLast, onPress, rowProps }: RowProps) => {
  const theme = useTheme()
  const { box, markSize } = checkboxLook(theme, { isChecked: isSelected })
  return (
    <PressTarget
      accessibilityRole="checkbox"
      accessibilityLabel={item.labelMessage}
      aria-checked={isSelected}
      pressedOpacity={0.7}
      onPress={onPress}
      {...rowProps}
      style={isActive && { backgroundColor: designTokens.primitives.color.oxygenBlue100 }}
    >
      {/* Only looks like a `Checkbox`: the whole row is one. */}
      <View
        style={[
          box,
          isSelected && keepColors,
          { position: 'absolute', left: 10, top: 19, alignItems: 'center', justifyContent: 'center' },
        ]}
      >
        {isSelected && <CheckMark size={markSize} />}
      </View>
      <View style={{ paddingVertical: 18, paddingLeft: INDENT, paddingRight: 10 }}>
        <Text
          style={{
            ...getFontFamilyAndWeight('Standard', theme.multiselectBodyFontWeight),
            fontSize: theme.multiselectBodyFontSize,
            color: theme.multiselectBodyTextColor,
          }}
        >
          {item.labelMessage}
        </Text>
      </View>
      {!isLast && (
        <View
          style={{
            marginLeft: INDENT,
            borderStyle: theme.multiselectMainBorderStyle as 'solid',
            borderBottomWidth: theme.multiselectItemListSingleItemBorderWidth,
            borderColor: theme.multiselectItemListBorderColor,
          }}
        />
      )}
    </PressTarget>
  )
}

interface Props {
  /**
   * The items that match the typed text, not the full list. If there are none, `EmptyMessage`
   * appears above a `PaneRows` without rows.
   */
  items: readonly MultiSelectItem[]
  /**
   * Looked up by id, so an item counts as selected even if it is another object with the same id.
   * It can also hold items that the typed text has filtered out.
   */
  selection: Selection
  /** Lets the arrow keys move through the rows. */
  keys: ReturnType<typeof useRowKeys>
  /**
   * Gets the item for selecting and removing alike; the owner compares it with the selection to
   * tell which is meant.
   */
  onToggle: (item: MultiSelectItem) => void
}

/** The list of a `MultiSelect`, with a checkbox for each item. */
export const ItemList = ({ items, selection, keys, onToggle }: Props) => {
  const theme = useTheme()
  return (
    <FieldPane
      {...keepsFocus}
      testID="itemlist-dropdown"
      style={{
        // The distance to the content of the field is 8, including its border at the top and bottom.
        marginTop: 8 - 2 * theme.multiselectFocusedMainBorderWidth,
        overflow: 'hidden',
        borderStyle: theme.multiselectMainBorderStyle as 'solid',
        borderWidth: theme.multiselectMainBorderWidth,
        borderColor: theme.multiselectItemListBorderColor,
        borderRadius: theme.multiselectItemListBorderRadius,
        backgroundColor: theme.multiselectBodyBackgroundColor,
        boxShadow: `0 2px 14px ${theme.multiselectItemListBoxShadowColor}`,
      }}
    >
      {items.length === 0 && <EmptyMessage />}
      <PaneRows
        rows={items}
        active={keys.active}
        maxHeight={300}
        list={{ ...keys.listProps, 'aria-multiselectable': true } as ViewProps}
        render={(item, index) => (
          <ItemRow
            key={item.id}
            item={item}
            isSelected={selection.has(item.id)}
            isActive={index === keys.active}
            isLast={index === items.length - 1}
            onPress={() => onToggle(item)}
            rowProps={keys.rowProps(index)}
          />
        )}
      />
    </FieldPane>
  )
}
