/*
 * Draws the heading, the two tabs and the two pages for a page index that the parent owns. A press
 * on a tab calls `setIndex`, and the new index comes back as a prop, which selects the tab and
 * moves the `Pager`, so no copy of the index here can get out of step with the parent's. The index
 * and the visibility of the screen together tell a page whether it is in view. The profile is
 * requested once when the component mounts.
 */
import { SubTabGroup } from '@zelto/components/tabs/SubTabGroup'
import { SubTabItem } from '@zelto/components/tabs/SubTabItem'
import { Heading2 } from '@zelto/components/text/textFamily'
import { visuallyHidden } from '@zelto/platform/announcements/visuallyHidden'
import { useIsVisible } from '@zelto/platform/navigation'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { LOW_FOR_CHAT, useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { getUserProfile } from '../../actions/profile/getUserProfile'
import { ClickableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { Pager } from '../../components/layout/Pager'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { CHAT_INDEX, COACHING_RESOURCES_INDEX } from '../../navigation/resolveTarget'
import { CHAT_SCREEN_ID, COACHING_RESOURCES_SCREEN_ID, COACHING_SCREEN_ID } from '../../navigation/screenIds'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectHasUnreadChatMessages } from '../../store/slices/appPreferences'
import { AnimatedBadge } from './AnimatedBadge'
import { CoachingResources } from './answers/CoachingResources'
import CoachingChat from './chat/CoachingChat'

const styles = StyleSheet.create({
  heading: { ...FontWeight.semibold, fontSize: FontSize[6], textAlign: 'center', marginVertical: Space[5] },
  tabs: { alignSelf: 'center' },
  lowTabs: { marginTop: Space[2] },
  badge: { marginLeft: 6, marginBottom: 13 },
})

interface Props {
  /** The index of the current page, `CHAT_INDEX` or `COACHING_RESOURCES_INDEX`. */
  index: number
  /**
   * Called by the tabs and also handed to the `Pager` as it is. Only a press on a tab is logged as
   * a click, because a change that the `Pager` reports doesn't go through `openPage`.
   */
  setIndex: (index: number) => void
}

/** The heading and the two pages of the Coaching screen: Messages, the chat with the care team, and Quick Answers. */
export const Coaching = ({ index, setIndex }: Props) => {
  const dispatch = useDispatch()
  const hasUnread = useSelector(selectHasUnreadChatMessages)
  // Needed besides the index: both pages are children of the `Pager`, so with the index alone the
  // selected page would still count as visible while the screen itself isn't.
  const isScreenVisible = useIsVisible()
  // In a low window `visuallyHidden` replaces the whole heading style, margins included, so
  // `lowTabs` gives the tabs a small margin at the top instead. The heading stays in the tree.
  const isLow = useIsLowWindow(LOW_FOR_CHAT)
  // `false`: a failure shows no dialog, because the chat also works with the profile that the app already has.
  useEffect(() => void dispatch(getUserProfile(false)), [dispatch])

  // Runs during rendering and returns the handler, so nothing is set or logged until the press. A
  // press on the tab that is already selected is logged too.
  const openPage = (page: number, element: string, destination: string) => () => {
    setIndex(page)
    logClickEvent(element, getCommonProperties(COACHING_SCREEN_ID, destination))
  }
  return (
    <>
      <Heading2 message={messages.coaching} style={isLow ? visuallyHidden : styles.heading} />
      <ScreenWidth style={[styles.tabs, isLow && styles.lowTabs]}>
        <SubTabGroup>
          <SubTabItem
            message={messages.messagesTab}
            isSelected={index === CHAT_INDEX}
            iconAfter={<AnimatedBadge isVisible={hasUnread} style={styles.badge} />}
            onPress={openPage(CHAT_INDEX, ClickableElement.SubTabChat, CHAT_SCREEN_ID)}
          />
          <SubTabItem
            message={messages.quickAnswers}
            isSelected={index === COACHING_RESOURCES_INDEX}
            onPress={openPage(
              COACHING_RESOURCES_INDEX,
              ClickableElement.SubTabResources,
              COACHING_RESOURCES_SCREEN_ID,
            )}
          />
        </SubTabGroup>
      </ScreenWidth>
      <Pager page={index} onPageChange={setIndex} isSwipeable={false}>
        <CoachingChat isVisible={isScreenVisible && index === CHAT_INDEX} />
        <CoachingResources isVisible={isScreenVisible && index === COACHING_RESOURCES_INDEX} />
      </Pager>
    </>
  )
}
