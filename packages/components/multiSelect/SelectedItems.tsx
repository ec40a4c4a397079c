/*
 * Turns the selection into a row of chips, each with a label and a remove button. Nothing is
 * stored here: a press reports the item to the owner, and the chip disappears once a selection
 * without it is passed in. The chips are returned as a bare array, so the parent view lays them
 * out in the same wrapping row as the text field.
 */
import { CloseSymbol } from '@zelto/icons/svgIcons'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { Text, View } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { type MultiSelectItem, type Selection } from './selection'

/** The space around the visible button in which a press counts, too: the button alone is too small for a finger. */
const PRESS_MARGIN = 6

interface ChipProps {
  item: MultiSelectItem
  disabled: boolean
  onRemove: () => void
}

/**
 * The padding of the press target and its negative margin cancel out, so the button takes up 15 by
 * 15 in the layout but accepts presses on at least 15 + 2 * 6 = 27 each way. That area just fills
 * the gap of 6 next to the label. A long label shrinks and wraps within the chip instead of
 * pushing the button out.
 */
const Chip = ({ item: { labelMessage }, disabled, onRemove }: ChipProps) => {
  const theme = useTheme()
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        maxWidth: '100%',
        padding: 4,
        columnGap: 6,
        borderRadius: theme.multiselectItemSelectedBorderRadius,
        backgroundColor: theme.multiselectItemSelectedBackgroundColor,
      }}
    >
      <Text
        style={{
          ...getFontFamilyAndWeight('Standard', theme.multiselectBodyFontWeight),
          flexShrink: 1,
          fontSize: theme.multiselectBodyFontSize,
          color: theme.multiselectItemSelectedTextColor,
        }}
      >
        {labelMessage}
      </Text>
      <PressTarget
        accessibilityLabel={useMessageText({ message: messages.removeX, values: { x: labelMessage } })}
        disabled={disabled}
        onPress={onRemove}
        style={{ padding: PRESS_MARGIN, margin: -PRESS_MARGIN }}
      >
        <View
          style={{
            minWidth: 15,
            minHeight: 15,
            alignItems: 'center',
            justifyContent: 'center',
            borderStyle: theme.multiselectMainBorderStyle as 'solid',
            borderWidth: theme.multiselectMainBorderWidth,
            borderColor: theme.multiselectRemoveButtonBorderColor,
            borderRadius: theme.multiselectRemoveButtonBorderRadius,
          }}
        >
          <CloseSymbol style={{ fontSize: 8, lineHeight: 12, paddingLeft: 0, paddingRight: 0 }} />
        </View>
      </PressTarget>
    </View>
  )
}

interface Props {
  /**
   * A map iterates in insertion order, so the chips appear in the order of selection. Its keys are
   * the ids, which keeps the React keys unique.
   */
  selection: Selection
  disabled: boolean
  onRemove: (item: MultiSelectItem) => void
}

/** The selected items in the field of a `MultiSelect`, each with a button that removes it. */
export const SelectedItems = ({ selection, disabled, onRemove }: Props) =>
  [...selection.values()].map(item => (
    <Chip key={item.id} item={item} disabled={disabled} onRemove={() => onRemove(item)} />
  ))
