import { AppText } from '@zelto/theme/AppText'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { PATIENTS_PAGE_URL } from '../../settings'
import { useSelector } from '../../store/hooks'
import { selectLoggedOutAt } from '../../store/slices/auth'

const styles = StyleSheet.create({ text: { textAlign: 'center' } })

/** For those who have just logged out, perhaps because they left the programme. */
export const NotACurrentPatientNotice = () =>
  useSelector(selectLoggedOutAt) !== null && (
    <TouchableOpacity accessibilityRole="button" onPress={() => void appSwitchToLink(PATIENTS_PAGE_URL)}>
      <AppText size={4} allowFontScaling={false} style={styles.text}>
        {'The Zelto app is for current patients only.'}
      </AppText>
      <AppText size={4} type="link" allowFontScaling={false} style={styles.text}>
        {'Learn more about joining the Zelto Clinic'}
      </AppText>
    </TouchableOpacity>
  )
