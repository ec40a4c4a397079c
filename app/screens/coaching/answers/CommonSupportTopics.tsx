/*
 * Lists links to the help centre, filtered by the patient's plan, between a heading and a last
 * line that opens the help centre itself. The topics come from the constant `SUPPORT_TOPICS`, so
 * nothing is loaded here. Each topic becomes a `ResourceRow`, which does its own logging and
 * navigation, whereas the last line uses `openHelpCenter`.
 */
import { SUPPORT_TOPICS } from '@zelto/chat/resources/supportTopics'
import { AppText } from '@zelto/theme/AppText'
import { ICON_SVGS } from '@zelto/theme/iconMaps'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { logEventPressedSupportCenterLink } from '../../../analytics/elementEvents'
import { getCommonProperties } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { COACHING_SCREEN_ID, ZENDESK_SCREEN_ID } from '../../../navigation/screenIds'
import { useSelector } from '../../../store/hooks'
import { isOnReversal } from '../../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { ResourceRow } from './ResourceRow'

/**
 * Starts with a capital letter because JSX takes a lower-case name for a built-in element, not for
 * a variable that holds a component.
 */
const Illustration = ICON_SVGS['icon-resources']

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space[4],
    paddingVertical: Space[4],
  },
  title: { flexShrink: 1 },
  more: { minHeight: Sizes.BTN_HEIGHT, justifyContent: 'center', paddingVertical: Space[3] },
})

/**
 * Passes no `forwardedUrl`, unlike the rows of the topics, so no particular page is asked for.
 */
const openHelpCenter = () => {
  logEventPressedSupportCenterLink(getCommonProperties(COACHING_SCREEN_ID, ZENDESK_SCREEN_ID))
  navigateTo({ id: ZENDESK_SCREEN_ID })
}

/** Links to the pages of the help centre that people need most. Those about labs and supplies are only for the reversal plan. */
export const CommonSupportTopics = () => {
  // A topic without `reversalOnly` passes the filter below on any plan, a topic with it only if
  // this is true. A plan of null counts as reversal here: the tests expect four topics for it, and
  // two for diabetes management. The rows use `forwardedUrl` as their key, so it must differ
  // between topics.
  const isReversal = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  return (
    <SeparatedList showLast={false}>
      <View style={styles.heading}>
        <AppText type="h3" message={messages.commonSupportTopics} style={styles.title} />
        <View>
          <Illustration width={40} height={40} />
        </View>
      </View>
      {SUPPORT_TOPICS.filter(({ reversalOnly }) => !reversalOnly || isReversal).map(
        ({ title, id, forwardedUrl }) => (
          <ResourceRow
            key={forwardedUrl}
            title={title}
            id={id}
            state={{ forwardedUrl }}
            componentId={COACHING_SCREEN_ID}
          />
        ),
      )}
      <View style={styles.more}>
        <AppText message={messages.moreSupportTopics}>
          <AppText type="link" message={messages.visitSupportCenter} onPress={openHelpCenter} />
        </AppText>
      </View>
    </SeparatedList>
  )
}
