/*
 * Joins a button and a dropdown through the open state from `useButtonMenu`. The button toggles
 * that state, and `DropdownMenu` shows itself by it and can set it as well. A chosen row goes to
 * `chooseOption` from the hook, not straight to `onSelect`. `focusProps` belong on the view around
 * both, so that it spans the button and the menu.
 */
import { ChevronDown, PlusIcon } from '@zelto/icons/svgIconsIndex'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { View } from 'react-native'
import { Button } from '../buttons/Button'
import { useMessageText } from '../text/useMessageText'
import { DropdownMenu } from './DropdownMenu'
import { MenuOption, type MenuOptionItem } from './MenuOption'
import { useButtonMenu } from './useButtonMenu'

interface Props {
  /** The width of the menu. */
  width?: number
  /** The label and look of the button. */
  trigger: {
    labelMessage: ZeltoIntlMessage
    width?: number
    fontSize?: number
    leftIcon?: ReactNode
    rightIcon?: ReactNode
  }
  /**
   * The `id`s have to be unique, since they become React keys.
   */
  options: readonly MenuOptionItem[]
  onSelect: (option: MenuOptionItem) => void
}

/** A button with a menu that opens below it. */
export const ButtonDropdownMenu = ({ width = 259, trigger, options, onSelect }: Props) => {
  // Each default applies on its own, so a trigger with just a `labelMessage` is 144 wide and has
  // both icons. Null isn't replaced, so a `leftIcon` of null keeps the plus away.
  const {
    labelMessage,
    width: buttonWidth = 144,
    fontSize = designTokens.primitives.fontSize3,
    leftIcon = <PlusIcon color="#FFF" />,
    rightIcon = <ChevronDown width={12} height={12} color="#FFF" />,
  } = trigger
  const { isOpen, setOpen, chooseOption, focusProps } = useButtonMenu(onSelect)
  return (
    <View {...focusProps}>
      <Button
        labelMessage={labelMessage}
        width={buttonWidth}
        labelStyle={{ fontSize }}
        iconBefore={leftIcon}
        iconAfter={rightIcon}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        testID="dropdownmenu-button-selector"
      />
      <DropdownMenu
        isMenuVisible={isOpen}
        setIsMenuVisible={setOpen}
        accessibilityLabel={useMessageText(labelMessage)}
        styleOptions={{ width, left: 14 }}
      >
        {options.map((option, index) => (
          <MenuOption
            key={`menu-option-${option.id}`}
            value={option}
            onSelect={chooseOption}
            isLast={index === options.length - 1}
          />
        ))}
      </DropdownMenu>
    </View>
  )
}
