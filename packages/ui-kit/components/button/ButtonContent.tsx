import { Flex, FlexItem } from '../../core/layout'
import { type ColorToken } from '../../core/tokens'
import { Icon } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { type KitMessage } from '../../intl/kitMessage'
import { BodyText } from '../text/Text'
import { type Permutation } from './buttonColors'
import { type ButtonSize, COLOR_CHANGE, SIZES } from './sizes'

interface Props {
  text?: KitMessage
  before?: KitIconName
  after?: KitIconName
  color: ColorToken
  permutation: Permutation
  size?: ButtonSize
}

/**
 * The text of a button, with an icon before and after it. While the button is pending they are invisible, so that the
 * button keeps its size under the spinner.
 */
export const ButtonContent = ({ text, before, after, color, permutation, size = 'medium' }: Props) => {
  const { icon, label } = SIZES[size]
  const drawIcon = (name?: KitIconName) =>
    name && <Icon accessibilityHidden name={name} stroke={color} width={icon} height={icon} />
  return (
    <Flex expand align="center" justify="center" gap={1} opacity={permutation.state === 'pending' ? 0 : 1}>
      {drawIcon(before)}
      {text !== undefined && (
        <FlexItem shrink={1}>
          <BodyText.Animated
            text={text}
            size={label}
            weight="bold"
            textAlign="center"
            animate={{ color }}
            transition={COLOR_CHANGE}
          />
        </FlexItem>
      )}
      {drawIcon(after)}
    </Flex>
  )
}
