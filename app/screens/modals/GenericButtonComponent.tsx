import { type ScreenProps } from '@zelto/platform/navigation'
import { Sizes } from '@zelto/theme/sizes'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ReactNode } from 'react'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  button: {
    minWidth: Sizes.BTN_MIN_HEIGHT,
    minHeight: Sizes.BTN_MIN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
})

export interface TopBarButtonProps extends ScreenProps {
  /** Called with the id of the screen that the bar belongs to. */
  onPress: (componentId: string) => void
}

interface Props extends TopBarButtonProps {
  /** What a screen reader says. */
  labelMessage: MessageDescriptor
  /** Usually an icon. */
  children: ReactNode
}

/** A button in a top bar. It can't use the store or the library context. */
const GenericButtonComponent = ({ componentId, labelMessage, onPress, children }: Props) => (
  <PressTarget
    accessibilityLabel={intlFormatMessage(labelMessage)}
    pressedOpacity={0.7}
    style={styles.button}
    onPress={() => onPress(componentId)}
  >
    {children}
  </PressTarget>
)

export default GenericButtonComponent
