import * as names from '../../navigation/screenIds'
import CarePlanScreen from '../../screens/carePlan/CarePlanScreen'
import HrLoveScreen from '../../screens/hrLove/HrLoveScreen'
import SideMenuScreen from '../../screens/menu/SideMenuScreen'
import SettingsScreen from '../../screens/settings/SettingsScreen'
import TestPushNotificationsScreen from '../../screens/settings/TestPushNotificationsScreen'
import SkillsScreen from '../../screens/skills/SkillsScreen'
import MySupplyOrdersScreen from '../../screens/supplies/MySupplyOrdersScreen'
import RequestSuppliesScreen from '../../screens/supplies/RequestSuppliesScreen'
import EducationalVideosScreen from '../../screens/videos/EducationalVideosScreen'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

/** The side menu, and what it leads to. */
export const menuScreens = {
  [names.MORE_SIDE_MENU_SCREEN_NAME]: within(FullWidthLoggedInScreen, SideMenuScreen),
  [names.CARE_PLAN_SCREEN_NAME]: within(FullWidthLoggedInScreen, CarePlanScreen),
  [names.EDUCATIONAL_VIDEOS_SCREEN_NAME]: within(FullWidthLoggedInScreen, EducationalVideosScreen),
  [names.HR_LOVE_SCREEN_NAME]: within(FullWidthLoggedInScreen, HrLoveScreen),
  [names.MY_SUPPLY_ORDERS_SCREEN_NAME]: within(FullWidthLoggedInScreen, MySupplyOrdersScreen),
  [names.REQUEST_SUPPLIES_SCREEN_NAME]: within(FullWidthLoggedInScreen, RequestSuppliesScreen),
  [names.SETTINGS_SCREEN_NAME]: within(FullWidthLoggedInScreen, SettingsScreen),
  [names.SKILLS_SCREEN_NAME]: within(FullWidthLoggedInScreen, SkillsScreen),
  [names.TEST_PUSH_NOTIFICATIONS_SCREEN_NAME]: within(FullWidthLoggedInScreen, TestPushNotificationsScreen),
}
