import { dismissModal, type ScreenProps, useIsModal } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { useAnyScreen } from '../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsLoggedIn } from '../../store/slices/auth'
import { PendingNotice } from './PendingNotice'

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
  useAnyScreen(componentId)
  return isModal ? (
    <PendingNotice onClose={() => void dismissModal(componentId)} />
  ) : (
    <PendingNotice>
      <LogOutButton />
    </PendingNotice>
  )
}

export default NotAvailableYet
