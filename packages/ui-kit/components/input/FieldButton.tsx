import { type MessageDescriptor } from '@zelto/translations/message'
import { keepsFocus } from '../../behaviour/keepsFocus'
import { Box, Margin } from '../../core/layout'
import { Icon } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { Pressable } from '../Pressable'
import { useTextInputContext } from './TextInputProvider'

interface Props {
  name: KitIconName
  /** What screen readers call the button. */
  label: MessageDescriptor
  onPress?: () => void
}

/**
 * An icon button at the end of a text field. The area that can be pressed is larger than the icon: it reaches over the
 * padding of the field's box, but for the half unit that the outline of a focused button needs.
 */
export const FieldButton = ({ name, label, onPress }: Props) => {
  const { disabled, sizeContext } = useTextInputContext()
  const { formatMessageAccessibility } = useZeltoIntl()
  const boxPadding = sizeContext.paddingVertical
  const padding = boxPadding - 0.5
  return (
    <Margin top={-boxPadding} bottom={-boxPadding} left={-padding} right={-padding}>
      <Pressable
        {...keepsFocus}
        accessibilityLabel={formatMessageAccessibility(label)}
        disabled={disabled}
        hitSlop={4}
        onPress={onPress}
      >
        <Box padding={padding}>
          <Icon
            accessibilityHidden
            name={name}
            stroke={disabled ? 'gray500' : 'gray900'}
            width={24}
            height={24}
          />
        </Box>
      </Pressable>
    </Margin>
  )
}
