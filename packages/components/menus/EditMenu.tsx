/*
 * Puts a button and, while it is open, a menu panel into one view. `useButtonMenu` provides the
 * open state: the button toggles it, and `MenuPanel` sets it when a pointer comes or goes or a key
 * closes the menu. A press on a row hands its option to `chooseOption`, which the hook returns for
 * the caller's `onSelect`. The panel is mounted just while the menu is open, so its handling of
 * focus and keys starts and ends with it.
 */
import { MoreIcon } from '@zelto/icons/svgIconsIndex'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { Text, View } from 'react-native'
import { IconButton } from '../buttons/IconButton'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { MenuPanel } from './MenuPanel'
import { MenuRow } from './MenuRow'
import { useButtonMenu } from './useButtonMenu'

export interface EditMenuOption {
  /**
   * Has to be unique within a menu, as it becomes the React key. It also starts the row's test
   * IDs: "1" gives `1-menu-button` and `1-container`.
   */
  id: string
  label: MessageDescriptor
}

/**
 * A caller that relies on these has to tell them apart by `id` in `onSelect`: "1" is to edit or
 * resolve, "2" to delete.
 */
const DEFAULT_OPTIONS: readonly EditMenuOption[] = [
  { id: '1', label: messages['editMenu.defaultOption.editOrResolve'] },
  { id: '2', label: messages['editMenu.defaultOption.delete'] },
]

interface RowProps {
  value: EditMenuOption
  onSelect: (value: EditMenuOption) => void
}

/** A row of an `EditMenu`. */
export const MenuOption = ({ value, onSelect }: RowProps) => {
  const theme = useTheme()
  return (
    <MenuRow
      testID={`${value.id}-menu-button`}
      onPress={() => onSelect(value)}
      colors={{
        normal: theme.editMenuOptionBackgroundColor,
        hovered: theme.editMenuOptionHighlightColor,
        pressed: theme.editMenuOptionUnderlayColor,
      }}
      rowTestID={`${value.id}-container`}
      rowStyle={{
        minHeight: 34,
        borderBottomWidth: theme.sectionTableBorderWidth,
        borderBottomColor: theme.sectionTableBorderColor,
      }}
    >
      <Text
        style={{
          ...getFontFamilyAndWeight('Standard', 'bold'),
          paddingLeft: 20,
          paddingRight: 2,
          fontSize: theme.editMenuOptionFontSize,
          color: theme.editMenuOptionFontColor,
        }}
      >
        {useMessageText(value.label)}
      </Text>
    </MenuRow>
  )
}

interface Props {
  /**
   * The defaults replace a missing list, not an empty one, which opens a panel without rows.
   */
  options?: readonly EditMenuOption[]
  onSelect: (option: EditMenuOption) => void
}

/** A button with three dots at the end of a table's row. It opens a menu of actions for the row. */
export const EditMenu = ({ options = DEFAULT_OPTIONS, onSelect }: Props) => {
  const theme = useTheme()
  const label = messages['sectiontable.action.menu']
  // The panel needs the finished text as its name, while the button takes the message itself.
  const name = useMessageText(label)
  const { isOpen, setOpen, chooseOption, focusProps } = useButtonMenu(onSelect)
  // The panel is placed from the edges of this view. With a `top` of 10 it covers part of the
  // button, which is at least 30 high, instead of opening below it.
  return (
    <View {...focusProps}>
      <IconButton
        appearance="link"
        intent="secondary"
        size="medium"
        icon={<MoreIcon />}
        labelMessage={label}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        testID="edit-menu-button"
        // The three dots alone are too small for a finger.
        style={{ minWidth: 24, minHeight: 30 }}
      />
      {isOpen && (
        <MenuPanel
          testID="edit-menu"
          accessibilityLabel={name}
          setOpen={setOpen}
          style={{
            position: 'absolute',
            top: 10,
            right: 6,
            minWidth: 126,
            overflow: 'hidden',
            backgroundColor: theme.editMenuOptionBackgroundColor,
            borderStyle: theme.sectionTableBorderStyle as 'solid',
            borderWidth: theme.sectionTableBorderWidth,
            borderColor: theme.sectionTableBorderColor,
          }}
        >
          {options.map(option => (
            <MenuOption key={`menu-option-${option.id}`} value={option} onSelect={chooseOption} />
          ))}
        </MenuPanel>
      )}
    </View>
  )
}
