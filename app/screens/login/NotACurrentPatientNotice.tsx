import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet } from 'react-native'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { PATIENTS_PAGE_URL } from '../../settings'
import { useSelector } from '../../store/hooks'
import { selectLoggedOutAt } from '../../store/slices/auth'

const styles = StyleSheet.create({ text: { textAlign: 'center' } })

/**
 * A link for people who have left the programme, and so can't log in any more. It is shown after a logout, until the app is
 * closed.
 */
export const NotACurrentPatientNotice = () =>
  useSelector(selectLoggedOutAt) !== null && (
    <PressTarget pressedOpacity={0.7} onPress={() => void appSwitchToLink(PATIENTS_PAGE_URL)}>
      <AppText message={messages.currentPatientsOnly} size={4} allowFontScaling={false} style={styles.text} />
      <AppText
        message={messages.learnAboutJoining}
        size={4}
        type="link"
        allowFontScaling={false}
        style={styles.text}
      />
    </PressTarget>
  )
