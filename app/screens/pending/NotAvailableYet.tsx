import { dismissModal, type ScreenProps, useIsModal } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { useMainScreen, useModalScreen } from '../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsLoggedIn } from '../../store/slices/auth'

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch', justifyContent: 'center', gap: Space[6] },
  text: { textAlign: 'center' },
})

const LogOutButton = () => {
  const dispatch = useDispatch()
  const isLoggedIn = useSelector(selectIsLoggedIn)
  return (
    isLoggedIn && (
      <AppButton type="secondary" labelMessage={messages.logOut} onPress={() => void dispatch(logout())} />
    )
  )
}

/** The placeholder for every screen and modal that isn't built yet. */
const NotAvailableYet = ({ componentId }: ScreenProps) => {
  const isModal = useIsModal()
  // Always the same one for a mounted screen.
  const useScreen = isModal ? useModalScreen : useMainScreen
  useScreen(componentId)
  return (
    <ContentColumn style={styles.screen}>
      <AppText message={messages.notAvailableYet} style={styles.text} />
      {isModal ? (
        <AppButton
          type="secondary"
          labelMessage={messages.close}
          onPress={() => void dismissModal(componentId)}
        />
      ) : (
        <LogOutButton />
      )}
    </ContentColumn>
  )
}

export default NotAvailableYet
