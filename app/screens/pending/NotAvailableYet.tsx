/*
 * Shows a notice with at most one button, chosen by where the screen is and who sees it. A modal
 * gets "Close", even when someone is logged in. Any other screen gets "Log out" if someone is
 * logged in, and otherwise only the text.
 */
import { dismissModal, type ScreenProps, useIsModal } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { useAnyScreen } from '../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsLoggedIn } from '../../store/slices/auth'

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch', justifyContent: 'center', gap: Space[6] },
  text: { textAlign: 'center' },
})

/** The placeholder for every screen and modal that isn't built yet. */
const NotAvailableYet = ({ componentId }: ScreenProps) => {
  const dispatch = useDispatch()
  const isModal = useIsModal()
  const isLoggedIn = useSelector(selectIsLoggedIn)
  useAnyScreen(componentId)
  // This and `logOut` have the same two props, so the button below can take either of them by
  // spreading.
  const closeModal = { labelMessage: messages.close, onPress: () => void dismissModal(componentId) }
  // Offers a way on from a screen that has nothing else to press.
  const logOut = { labelMessage: messages.logOut, onPress: () => void dispatch(logout()) }
  return (
    <ContentColumn style={styles.screen}>
      <AppText accessibilityRole="header" message={messages.notAvailableYet} style={styles.text} />
      {(isModal || isLoggedIn) && <AppButton type="secondary" {...(isModal ? closeModal : logOut)} />}
    </ContentColumn>
  )
}

export default NotAvailableYet
