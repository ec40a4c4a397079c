import { Shadows } from '@zelto/theme/shadows'
import { Box } from '../../core/layout'
import { colors } from '../../core/tokens'
import { type KitIconName } from '../../icons/iconComponents'
import { Pending } from '../Spinner'
import { type ButtonState, type ButtonVariant, buttonColors } from './buttonColors'
import { ButtonContent } from './ButtonContent'
import { ButtonPressable, type ButtonPressableProps } from './ButtonPressable'
import { ButtonWrap } from './ButtonWrap'
import { type ButtonSize } from './sizes'

export interface ButtonProps extends Omit<ButtonPressableProps, 'children' | 'disabled'> {
  variant?: ButtonVariant
  /** Takes the colours for a dark background. */
  onDarkBg?: boolean
  size?: ButtonSize
  /** Only a "default" button can be pressed. A "pending" one shows a spinner in place of its text. */
  state?: ButtonState
  /** The icons before and after the text. */
  before?: KitIconName
  after?: KitIconName
}

/** The kit's button with a text. */
export const ButtonBase = ({
  text,
  variant = 'solid',
  onDarkBg = false,
  size = 'medium',
  state = 'default',
  before,
  after,
  ...pressable
}: ButtonProps) => (
  <ButtonPressable
    // A small button is 30 high. With these 7 on each side, fingers have the 44 that they need.
    hitSlop={size === 'small' ? 7 : undefined}
    {...pressable}
    text={text}
    disabled={state !== 'default'}
    aria-busy={state === 'pending'}
  >
    {pressState => {
      const permutation = { ...pressState, state }
      const { color, ...frameColors } = buttonColors({ variant, onDarkBg, permutation })
      const isRaised = variant === 'solid' && !onDarkBg && state !== 'disabled'
      return (
        <ButtonWrap
          {...frameColors}
          size={size}
          borderLeftRadius="E"
          borderRightRadius="E"
          boxShadow={isRaised ? Shadows.button(colors.blueBase) : undefined}
        >
          <ButtonContent {...{ text, before, after, color, permutation, size }} />
          {state === 'pending' && (
            <Box position="absolute" top={0} right={0} bottom={0} left={0}>
              <Pending size={size === 'large' ? 'large' : 'small'} textColor={color} />
            </Box>
          )}
        </ButtonWrap>
      )
    }}
  </ButtonPressable>
)

export const Button = ButtonBase
