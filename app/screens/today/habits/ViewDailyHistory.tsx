/*
 * Renders a card on Today whose button logs the click and then opens the daily history. Until
 * `allLoaded` is true, the section renders nothing, not even a placeholder, and it loads no data
 * itself. The header is a component of its own, so that it can also be shown without the card, and
 * its caller can then set the bottom margin.
 */
import { Button } from '@zelto/components/buttons/Button'
import { TILE_ICON_COLOR } from '@zelto/components/labels/IconTile'
import { HeartbeatIcon } from '@zelto/icons/handDrawnIcons'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import SectionHeader from '../../../components/text/SectionHeader'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { navigateToDailyHistory } from '../../../navigation/screens'
import { SectionCard } from '../SectionCard'
import { type SectionProps } from '../useSectionLoad'

const styles = StyleSheet.create({ button: { marginTop: Space[5] } })

/**
 * Needs no props or state, so it stands outside the component and remains the same function on
 * every render. The event always names Today as its screen, so a button elsewhere would need its
 * own handler.
 */
const openHistory = () => {
  logClickEvent(ClickableElement.ViewDailyHistoryButton, getCommonProperties(TODAY_SCREEN_ID))
  navigateToDailyHistory()
}

/** The title "My Activity", which applicants see on Today as well. */
export const MyActivityHeader = ({ bottomMargin }: { bottomMargin?: boolean }) => (
  <SectionHeader
    size="Medium"
    labelMessage={messages.activityHeading}
    icon={<HeartbeatIcon color={TILE_ICON_COLOR} />}
    bottomMargin={bottomMargin}
  />
)

/** The section of Today that leads to the history, with everything that the patient has logged on earlier days. */
export const ViewDailyHistory = ({ allLoaded }: SectionProps) =>
  allLoaded && (
    <SectionCard>
      <MyActivityHeader />
      <AppText message={messages.pastActivityHistory} />
      <Button
        intent="secondary"
        appearance="outline"
        width="wide"
        labelMessage={messages.viewDailyHistory}
        style={styles.button}
        onPress={openHistory}
      />
    </SectionCard>
  )
