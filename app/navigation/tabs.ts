import { isAndroid } from '@zelto/platform/name'
import { type Options, type StackNode } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { screen } from './rootLayout'
import {
  ACTION_DETAILS_SCREEN_ID,
  COACHING_SCREEN_ID,
  COACHING_TAB,
  COMMUNITY_SCREEN_ID,
  COMMUNITY_TAB,
  DISCOVER_SCREEN_ID,
  DISCOVER_TAB,
  HISTORY_SCREEN_ID,
  HISTORY_TAB,
  TODAY_SCREEN_ID,
  TODAY_TAB,
  ZELTO_ASSISTANT_SCREEN_ID,
} from './screenIds'

type TabOptions = NonNullable<Options['bottomTab']>

/** The look of a tab. Its text is English until `labelTabs` translates it into the person's language. */
const tabOptions = (
  { id, defaultMessage }: MessageDescriptor,
  icon: TabOptions['icon'],
  selectedIcon: TabOptions['icon'],
  more?: TabOptions,
): Options => ({
  bottomTab: {
    text: defaultMessage,
    icon,
    selectedIcon,
    testID: tID(`${id}-tab-button`),
    hardwareBack: 'previous',
    ...more,
  },
})

export const TodayComponent = screen(TODAY_SCREEN_ID)
export const ZeltoAssistantComponent = screen(ZELTO_ASSISTANT_SCREEN_ID)

export const TodayTabStack: StackNode['stack'] = {
  id: TODAY_TAB,
  children: [TodayComponent, screen(ACTION_DETAILS_SCREEN_ID), ZeltoAssistantComponent],
}
export const TodayTabOptions = tabOptions(
  messages.today,
  require('../static/images/tab_bar/today.png'),
  require('../static/images/tab_bar/today_selected.png'),
)

export const HistoryTab: StackNode = {
  stack: {
    id: HISTORY_TAB,
    children: [screen(HISTORY_SCREEN_ID)],
    options: tabOptions(
      messages.history,
      require('../static/images/tab_bar/history.png'),
      require('../static/images/tab_bar/history_selected.png'),
    ),
  },
}

export const CoachingTab: StackNode = {
  stack: {
    id: COACHING_TAB,
    children: [screen(COACHING_SCREEN_ID)],
    options: tabOptions(
      messages.coaching,
      require('../static/images/tab_bar/chat.png'),
      require('../static/images/tab_bar/chat_selected.png'),
      { dot: { visible: false, color: Colors.magnesiumPink700, size: 10 } },
    ),
  },
}

export const DiscoverTab: StackNode = {
  stack: {
    id: DISCOVER_TAB,
    children: [screen(DISCOVER_SCREEN_ID), ZeltoAssistantComponent],
    options: tabOptions(
      messages.discover,
      require('../static/images/tab_bar/discover.png'),
      require('../static/images/tab_bar/discover_selected.png'),
    ),
  },
}

export const CommunityTab: StackNode = {
  stack: {
    id: COMMUNITY_TAB,
    children: [screen(COMMUNITY_SCREEN_ID), ZeltoAssistantComponent],
    options: tabOptions(
      messages.community,
      require('../static/images/tab_bar/community.png'),
      require('../static/images/tab_bar/community_selected.png'),
    ),
  },
}

/**
 * Android mounts the screens of a tab when the tab is first selected. iPhones and browsers do it earlier, while the app is
 * idle.
 */
export const bottomTabsOptions: Options = {
  bottomTabs: { attach: isAndroid() ? 'onSwitchToTab' : 'afterInitialTab' },
}

export const sideMenuOptions: Options = { ...bottomTabsOptions, sideMenu: { openGesture: 'edge' } }
