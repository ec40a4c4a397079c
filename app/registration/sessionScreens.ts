// The drawings of the kit's `Icon`.
import '@zelto/ui-kit/icons/iconComponents'
import { getTimeZone } from '@zelto/platform/device/timeZone'
import { type Screen } from '@zelto/platform/navigation'
import type { componentNames, SAFETY_CHAT_SCREEN_NAME, ScreenId } from '../navigation/screenIds'
import type { firstScreens } from './firstScreens'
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

// The first call takes a browser long. This code runs while Login is shown, when nobody waits for it.
getTimeZone()

/** Every name has to have a screen, but that of the safety chat, which links may name though no such screen exists. */
type SessionScreenName = Exclude<
  (typeof componentNames)[ScreenId],
  keyof typeof firstScreens | typeof SAFETY_CHAT_SCREEN_NAME
>

export const sessionScreens = {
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
} satisfies Record<SessionScreenName, Screen>
