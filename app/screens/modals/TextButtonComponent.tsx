/*
 * Puts a message into the frame that `GenericButtonComponent` provides. The same message is the
 * visible text and the screen reader's label, so the two can't differ. `componentId` and `onPress`
 * pass through unchanged in `rest`.
 */
import { Base } from '@zelto/components/text/textFamily'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet } from 'react-native'
import GenericButtonComponent, { type TopBarButtonProps } from './GenericButtonComponent'

const styles = StyleSheet.create({
  text: { color: Theme.navigationIconColor, paddingHorizontal: Space[5] },
})

/** A text as a button in a top bar. */
const TextButtonComponent = ({ message, ...rest }: TopBarButtonProps & { message: MessageDescriptor }) => (
  <GenericButtonComponent {...rest} labelMessage={message}>
    <Base message={message} maxFontSizeMultiplier={1.3} style={styles.text} />
  </GenericButtonComponent>
)

export default TextButtonComponent
