import { Box } from '../../core/layout'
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
  /** A disabled or pending button takes no presses. */
  state?: ButtonState
  before?: KitIconName
  after?: KitIconName
}

export const ButtonBase = ({
  text,
  variant = 'solid',
  onDarkBg = false,
  size = 'medium',
  state = 'default',
  before,
  after,
  ...rest
}: ButtonProps) => (
  <ButtonPressable
    // Phones take presses on a height of 44.
    hitSlop={size === 'small' ? 7 : undefined}
    {...rest}
    text={text}
    disabled={state !== 'default'}
    aria-busy={state === 'pending'}
  >
    {interaction => {
      const permutation = { ...interaction, state }
      const [backgroundColor, borderColor, color] = buttonColors(variant, onDarkBg, permutation)
      return (
        <ButtonWrap {...{ backgroundColor, borderColor, size }} borderLeftRadius="B" borderRightRadius="B">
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
