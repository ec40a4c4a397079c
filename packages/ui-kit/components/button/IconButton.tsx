/*
 * Draws a pressable frame that holds either an icon or, while pending, a spinner in its place. The
 * press state and the caller's `state` together pick one set of colours: the frame fades to its
 * two, while the icon or spinner takes the third directly.
 */
import { Box, Flex } from '../../core/layout'
import { Icon } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { Pressable, type PressableProps } from '../Pressable'
import { Pending } from '../Spinner'
import { type ButtonProps } from './Button'
import { buttonColors } from './buttonColors'
import { COLOR_CHANGE, SIZES } from './sizes'

interface Props
  extends
    Pick<ButtonProps, 'variant' | 'onDarkBg' | 'size' | 'state'>,
    Pick<PressableProps, 'onPress' | 'testID' | 'accessibilityLabel'> {
  name: KitIconName
}

/** A button with a frame around an icon. Without a text it needs an `accessibilityLabel`. */
export const IconButton = ({
  name,
  variant = 'solid',
  onDarkBg = false,
  size = 'medium',
  state = 'default',
  ...rest
}: Props) => (
  <Flex>
    <Pressable {...rest} disabled={state !== 'default'} aria-busy={state === 'pending'}>
      {pressState => {
        // A pending button can't be pressed, yet it gets the "activated" colours, not the
        // "disabled" ones: a solid one on a light background is blue900 with a white spinner.
        const { color, ...frameColors } = buttonColors({
          variant,
          onDarkBg,
          permutation: { ...pressState, state },
        })
        // Only the icon's side comes from `SIZES`, such as 20 for "medium". The padding is set
        // below, equal on all sides.
        const { icon } = SIZES[size]
        return (
          <Box.Animated
            animate={frameColors}
            transition={COLOR_CHANGE}
            borderWidth="thin"
            borderRadius="B"
            overflow="hidden"
            padding={size === 'small' ? 1 : 1.5}
          >
            {state === 'pending' ? (
              <Pending size={size === 'large' ? 'large' : 'small'} textColor={color} />
            ) : (
              <Icon accessibilityHidden name={name} stroke={color} width={icon} height={icon} />
            )}
          </Box.Animated>
        )
      }}
    </Pressable>
  </Flex>
)
