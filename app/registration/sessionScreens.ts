// The drawings of the kit's `Icon`.
import '@zelto/ui-kit/icons/iconComponents'
import { getTimeZone } from '@zelto/platform/device/timeZone'
import { type Screen } from '@zelto/platform/navigation'
import NotAvailableYet from '../screens/pending/NotAvailableYet'
import { accountScreens } from './screens/account'
import { assistantScreens } from './screens/assistant'
import { coachingScreens } from './screens/coaching'
import { contentScreens } from './screens/content'
import { discoverScreens } from './screens/discover'
import { enrollmentScreens } from './screens/enrollment'
import { helpScreens } from './screens/help'
import { historyScreens } from './screens/history'
import { journeyScreens } from './screens/journey'
import { menuScreens } from './screens/menu'
import { meterScreens } from './screens/meter'
import { profileScreens } from './screens/profile'
import { readingScreens } from './screens/readings'
import { sharedScreens } from './screens/shared'
import { todayScreens } from './screens/today'
import { webPageScreens } from './screens/webPages'
import { FullWidthLoggedInScreen } from './sessionWrappers'
import { within } from './within'

// The first call takes a browser long. This code runs while Login is shown, when nobody waits for it.
getTimeZone()

const notAvailableYet = within(FullWidthLoggedInScreen, NotAvailableYet)

/** The screens with these names. Those that aren't built yet say so. */
export const sessionScreens = (names: string[]): Record<string, Screen> => ({
  ...Object.fromEntries(names.map(name => [name, notAvailableYet])),
  ...accountScreens,
  ...assistantScreens,
  ...coachingScreens,
  ...contentScreens,
  ...discoverScreens,
  ...enrollmentScreens,
  ...helpScreens,
  ...historyScreens,
  ...journeyScreens,
  ...menuScreens,
  ...meterScreens,
  ...profileScreens,
  ...readingScreens,
  ...sharedScreens,
  ...todayScreens,
  ...webPageScreens,
})
