/*
 * Shows the insurance form under a bar with a cross. The same `close` goes to the cross and to
 * `Eligibility`, which calls it by itself at the end, after it has refreshed the records and had
 * Today reload. Leaving by the cross skips both.
 */
import { CloseSymbol } from '@zelto/icons/handDrawn/CloseSymbol'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { BarButton, iconColor, PANavigationBar } from '../../../components/layout/PANavigationBar'
import { useModalScreen } from '../../../navigation/screenTracking'
import { Eligibility } from './Eligibility'

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundColor },
  close: { padding: 12 },
  cross: { color: iconColor.default, fontSize: 24, lineHeight: 24 },
})

/** Asks for the applicant's insurance. */
const EligibilityModal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  const close = useCloseScreen()
  return (
    <View style={styles.screen}>
      <PANavigationBar
        right={
          <BarButton labelMessage={messages.close} onPress={close} style={styles.close}>
            <CloseSymbol style={styles.cross} />
          </BarButton>
        }
      />
      <Eligibility close={close} />
    </View>
  )
}
// The screen draws its own `PANavigationBar`, so the navigator's bar is off.
EligibilityModal.options = { topBar: { visible: false } }

export default EligibilityModal
