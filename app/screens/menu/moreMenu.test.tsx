import { act, fireEvent, screen } from '@testing-library/react-native'
import { registerComponents, type ScreenProps } from '@zelto/platform/navigation'
import { goBack } from '@zelto/platform/navigation/goBack'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { LoggedOutController } from '../../controllers/LoggedOutController'
import { selectFullLoggedInRoot } from '../../navigation/patientRoot'
import { GENERIC_BUTTON, MORE_SIDE_MENU_SCREEN_NAME, TODAY_SCREEN_NAME } from '../../navigation/screenIds'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { selectIsSideMenuVisible } from '../../store/slices/appState'
import { initialAuthState } from '../../store/slices/auth'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import GenericButtonComponent from '../modals/GenericButtonComponent'
import { useMoreMenu } from './moreMenu'
import SideMenuScreen from './SideMenuScreen'

const Today = ({ componentId }: ScreenProps) => {
  useMoreMenu(componentId)
  return <LoggedOutController />
}

/**
 * The asynchronous `act` lets effects and promises started by the press settle before the next
 * check. `getByRole` throws unless exactly one button has the name.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })))

test('the button opens the menu again however it was closed, and the menu leads out of the session', async () => {
  registerComponents({
    [TODAY_SCREEN_NAME]: Today,
    [MORE_SIDE_MENU_SCREEN_NAME]: SideMenuScreen,
    [GENERIC_BUTTON]: GenericButtonComponent,
  })
  // The token and the plan make up the logged-in patient from whose state the root is selected
  // below.
  const { store } = renderScreen(<ShellView />, {
    state: {
      auth: { ...initialAuthState, token: 't' },
      user: { ...initialUserState, currentPlanDefinition: { name: { value: 'reversal' } } },
    },
  })
  // Reads the store anew on each call, since a state kept from earlier wouldn't show later
  // changes.
  const isVisible = () => selectIsSideMenuVisible(store.getState())
  await act(async () => {
    void setRootWithPropsAndUpdateNavigationService(selectFullLoggedInRoot(store.getState())!)
  })

  // Closes the menu once with its own button and once by going back. The second round also proves
  // that the menu opens again after the first.
  for (const close of [() => press('Close menu'), () => act(async () => void goBack())]) {
    await press('More')
    expect(isVisible()).toBe(true)
    await close()
    expect(isVisible()).toBe(false)
  }

  await press('More')
  await press('Log out')
  expect(isVisible()).toBe(false)
  // `queryByRole` gives null where `getByRole` would throw, so it can check that the button is
  // gone.
  expect(screen.queryByRole('button', { name: 'More' })).toBeNull()
})
