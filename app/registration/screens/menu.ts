import * as names from '../../navigation/screenIds'
import SideMenuScreen from '../../screens/menu/SideMenuScreen'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

export const menuScreens = {
  [names.MORE_SIDE_MENU_SCREEN_NAME]: within(FullWidthLoggedInScreen, SideMenuScreen),
}
