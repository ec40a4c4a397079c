import { type PressState } from '../../behaviour/PressTarget'
import { Flex } from '../../core/layout'
import { type ColorToken } from '../../core/tokens'
import { Icon, type IconProps } from '../../icons/Icon'
import { Pressable, type PressableProps } from '../Pressable'

/** One colour, or one that follows whether the icon is pressed or under the pointer. */
type StateColor = ColorToken | ((state: PressState) => ColorToken)

interface Props extends Omit<PressableProps, 'children'>, Pick<IconProps, 'name' | 'width' | 'height'> {
  stroke?: StateColor
  fill?: StateColor
}

const colorIn = (state: PressState, color?: StateColor) =>
  typeof color === 'function' ? color(state) : color

/** An icon that can be pressed, without a frame around it. Without a text it needs an `accessibilityLabel`. */
export const IconPressable = ({ name, stroke, fill, width, height, ...rest }: Props) => (
  <Flex>
    <Pressable reach={12} {...rest}>
      {state => (
        <Icon
          accessibilityHidden
          {...{ name, width, height }}
          stroke={colorIn(state, stroke)}
          fill={colorIn(state, fill)}
        />
      )}
    </Pressable>
  </Flex>
)
