import { mergeOptions } from '@zelto/platform/navigation'
import { COACHING_TAB } from './screenIds'

/** Shows or hides the dot that stands for unread messages. */
export const setCoachingTabIndicator = (visible: boolean) =>
  mergeOptions(COACHING_TAB, { bottomTab: { dot: { visible } } })
