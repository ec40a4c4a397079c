import { type GestureResponderEvent } from 'react-native'
import { Flex } from '../../core/layout'
import { type KitMessage } from '../../intl/kitMessage'
import { buttonColors } from './buttonColors'
import { ButtonContent } from './ButtonContent'
import { ButtonPressable } from './ButtonPressable'
import { ButtonWrap } from './ButtonWrap'

interface GroupButton {
  text: KitMessage
  /** Whether it is the selected one. */
  value?: boolean
  disabled?: boolean
  testID?: string
}

interface Props<Item extends GroupButton> {
  buttons: Item[]
  onDarkBg?: boolean
  onPress: (button: Item, index: number, event: GestureResponderEvent) => void
}

/** Buttons that are joined to one bar. */
export const ButtonGroup = <Item extends GroupButton>({
  buttons,
  onDarkBg = false,
  onPress,
}: Props<Item>) => {
  if (__DEV__ && buttons.length === 1)
    console.warn(
      'ButtonGroup received a single button for the `buttons` prop. If `buttons` is populated statically, consider using the `Button` component instead.',
    )
  if (!buttons.length) return null
  return (
    <Flex childrenGrow={1} childrenShrink={1} childrenBasis={0}>
      {buttons.map((button, index) => {
        const { text, value = false, disabled = false, testID } = button
        return (
          <ButtonPressable
            key={index}
            {...{ text, disabled, testID }}
            expand
            aria-pressed={value}
            onPress={event => onPress(button, index, event)}
          >
            {interaction => {
              const permutation = { ...interaction, state: disabled ? 'disabled' : 'default' } as const
              const variant = value ? 'buttonGroupSolid' : 'buttonGroupOutline'
              const [backgroundColor, borderColor, color] = buttonColors(variant, onDarkBg, permutation)
              return (
                <ButtonWrap
                  {...{ backgroundColor, borderColor }}
                  size="buttonGroup"
                  expand
                  borderLeftRadius={index === 0 ? 'B' : undefined}
                  borderRightRadius={index === buttons.length - 1 ? 'B' : undefined}
                >
                  <ButtonContent {...{ text, color, permutation }} />
                </ButtonWrap>
              )
            }}
          </ButtonPressable>
        )
      })}
    </Flex>
  )
}
