import { type GestureResponderEvent } from 'react-native'
import { Flex } from '../../core/layout'
import { type KitMessage } from '../../intl/kitMessage'
import { buttonColors, type Permutation } from './buttonColors'
import { ButtonContent } from './ButtonContent'
import { ButtonPressable } from './ButtonPressable'
import { ButtonWrap } from './ButtonWrap'

interface GroupButton {
  text: KitMessage
  /** Whether the button is selected. Several buttons of a group may be. */
  value?: boolean
  disabled?: boolean
  testID?: string
}

interface GroupItemProps {
  button: GroupButton
  onDarkBg: boolean
  /** The outer corners of the first and the last button are round, so that all look like one bar. */
  isFirst: boolean
  isLast: boolean
  onPress: (event: GestureResponderEvent) => void
}

const GroupItem = ({ button, onDarkBg, isFirst, isLast, onPress }: GroupItemProps) => {
  const { text, value: isSelected = false, disabled = false, testID } = button
  return (
    <ButtonPressable
      text={text}
      disabled={disabled}
      testID={testID}
      aria-pressed={isSelected}
      expand
      onPress={onPress}
    >
      {pressState => {
        const permutation: Permutation = { ...pressState, state: disabled ? 'disabled' : 'default' }
        const { color, ...frameColors } = buttonColors({
          variant: isSelected ? 'buttonGroupSolid' : 'buttonGroupOutline',
          onDarkBg,
          permutation,
        })
        return (
          <ButtonWrap
            {...frameColors}
            size="buttonGroup"
            expand
            borderLeftRadius={isFirst ? 'B' : undefined}
            borderRightRadius={isLast ? 'B' : undefined}
          >
            <ButtonContent text={text} color={color} permutation={permutation} />
          </ButtonWrap>
        )
      }}
    </ButtonPressable>
  )
}

interface Props<Item extends GroupButton> {
  buttons: Item[]
  /** Takes the colours for a dark background. */
  onDarkBg?: boolean
  /** Called at each press. The caller decides which buttons are selected, by their `value`. */
  onPress: (button: Item, index: number, event: GestureResponderEvent) => void
}

/** Several buttons that look like one bar. */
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
      {buttons.map((button, index) => (
        <GroupItem
          key={index}
          button={button}
          onDarkBg={onDarkBg}
          isFirst={index === 0}
          isLast={index === buttons.length - 1}
          onPress={event => onPress(button, index, event)}
        />
      ))}
    </Flex>
  )
}
