import { mergeOptions } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { COACHING_TAB } from './screenIds'

/** Shows or hides the dot that stands for unread messages. */
export const setCoachingTabIndicator = (visible: boolean) =>
  mergeOptions(COACHING_TAB, {
    bottomTab: { dot: { visible, label: intlFormatMessage(messages.unreadMessages) } },
  })
