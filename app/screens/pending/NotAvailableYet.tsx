import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { useMainScreen } from '../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsLoggedIn } from '../../store/slices/auth'

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch', justifyContent: 'center', gap: Space[6] },
  text: { textAlign: 'center' },
})

/** The placeholder for screens that aren't built yet. */
const NotAvailableYet = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const isLoggedIn = useSelector(selectIsLoggedIn)
  return (
    <ContentColumn style={styles.screen}>
      <AppText message={messages.notAvailableYet} style={styles.text} />
      {isLoggedIn && (
        <AppButton type="secondary" labelMessage={messages.logOut} onPress={() => void dispatch(logout())} />
      )}
    </ContentColumn>
  )
}

export default NotAvailableYet
