/*
 * Lays out a bar with a close button above a scrolling column with a picture, a heading and a
 * text. The text is a translated message that receives the support link as a value, so the
 * component itself holds no wording. The close button ends the modal through `useCloseScreen`.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { LabSupportLink } from '@zelto/experiences/labs/LabSupportLink'
import { ChatBubbles } from '@zelto/icons/handDrawn/conversations'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/enrollment'
import { IconPressable } from '@zelto/ui-kit/components/button/IconPressable'
import { StyleSheet, View } from 'react-native'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import { useModalScreen } from '../../../navigation/screenTracking'

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { backgroundColor: Theme.navigationBarBg, padding: 16 },
  icon: { alignItems: 'center', marginBottom: Space[4] },
  text: { marginTop: Space[6] },
})

/** A modal with the address of the support, for applicants who find no lab nearby. */
const CanNotFindLab = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  const close = useCloseScreen()
  // This is an element, not a string: it is handed to `useMessageText` as a value, so the
  // translation can place the link within its sentence. The shorthand in `values` makes the
  // constant's name the key, so renaming the constant alone would also change what the message
  // receives.
  const supportEmailLink = <LabSupportLink size="large" weight="bold" />
  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <IconPressable
          name="remove"
          width={30}
          height={30}
          stroke="blueBase"
          accessibilityLabel={useMessageText(messages.close)}
          onPress={close}
        />
      </View>
      <ScrollingColumn isCentred>
        <View style={styles.icon}>
          <ChatBubbles />
        </View>
        <AppText type="h2" alignment="center" message={messages.contactSupportHeader} />
        <AppText style={styles.text}>
          {useMessageText({ message: messages.questionsLabwork, values: { supportEmailLink } })}
        </AppText>
      </ScrollingColumn>
    </View>
  )
}
// The bar with the close button is part of the component, so the navigator's own bar stays hidden.
CanNotFindLab.options = { topBar: { visible: false } }

export default CanNotFindLab
