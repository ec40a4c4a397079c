/*
 * Maps the add menu, the forms for entering readings and the modals for responses to their names.
 * `sessionScreens` spreads this group into the full set, where the type check fails if a required
 * name is left without a screen.
 */
import * as names from '../../navigation/screenIds'
import AddBiomarkerMenu from '../../screens/addMenu/AddBiomarkerMenu'
import AddBloodPressure from '../../screens/readings/bloodPressure/AddBloodPressure'
import AddDailyLog from '../../screens/readings/dailyLog/AddDailyLog'
import AddGlucose from '../../screens/readings/glucose/AddGlucose'
import AddKetones from '../../screens/readings/ketones/AddKetones'
import AddWeight from '../../screens/readings/weight/AddWeight'
import BiometricsMessagesModal from '../../screens/responses/BiometricsMessagesModal'
import GlucoseGuidanceModal from '../../screens/responses/GlucoseGuidanceModal'
import ReflectionModal from '../../screens/responses/ReflectionModal'
import ReflectionResponseModal from '../../screens/responses/ReflectionResponseModal'
import UniversalAchievementModal from '../../screens/responses/UniversalAchievementModal'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'
import { StoreAndContext } from '../wrappers'

/**
 * The add menu alone takes `StoreAndContext`; the forms and the response modals take the
 * full-width logged-in wrapper. A new kind of reading needs its own name and entry here. The names
 * must stay distinct across the groups as well: `sessionScreens` merges them by spreading, so if
 * two groups used the same key, the later one would silently win.
 */
export const readingScreens = {
  [names.ADD_BIOMARKER_MENU_NAME]: within(StoreAndContext, AddBiomarkerMenu),
  [names.ADD_BLOOD_PRESSURE_NAME]: within(FullWidthLoggedInScreen, AddBloodPressure),
  [names.ADD_DAILY_LOG_NAME]: within(FullWidthLoggedInScreen, AddDailyLog),
  [names.ADD_GLUCOSE_NAME]: within(FullWidthLoggedInScreen, AddGlucose),
  [names.ADD_KETONES_NAME]: within(FullWidthLoggedInScreen, AddKetones),
  [names.ADD_WEIGHT_NAME]: within(FullWidthLoggedInScreen, AddWeight),
  [names.GLUCOSE_GUIDANCE_MODAL_NAME]: within(FullWidthLoggedInScreen, GlucoseGuidanceModal),
  [names.REFLECTION_MODAL_NAME]: within(FullWidthLoggedInScreen, ReflectionModal),
  [names.REFLECTION_RESPONSE_MODAL_NAME]: within(FullWidthLoggedInScreen, ReflectionResponseModal),
  [names.UNIVERSAL_ACHIEVEMENT_MODAL_NAME]: within(FullWidthLoggedInScreen, UniversalAchievementModal),
  [names.BIOMETRICS_MESSAGES_MODAL_NAME]: within(FullWidthLoggedInScreen, BiometricsMessagesModal),
}
