/*
 * Shows one stage of the journey as a scrolling page and keeps no state of its own. The stage's
 * texts, courses and large picture go to `MilestoneOverview`, and the feedback stands below them.
 * Presses leave through the callbacks in the props.
 */
import { messages } from '@zelto/translations/messages'
import { ScrollView, StyleSheet, View } from 'react-native'
import { getIconFromUrl } from './getIconFromUrl'
import { JourneyFeedback, type JourneyFeedbackProps } from './JourneyFeedback'
import { type JourneyLinks } from './MilestoneCard'
import { MilestoneOverview } from './MilestoneOverview'
import { type TreatmentJourneySeries, type TreatmentJourneyStage } from './TreatmentJourneyStage'

const styles = StyleSheet.create({
  content: { paddingTop: 25, paddingBottom: 75 },
  picture: { alignItems: 'center' },
})

/**
 * The component takes out the props it names and hands the rest on as `links`. A prop that is
 * added here but not taken out by name there would therefore end up among the links.
 */
interface Props extends JourneyLinks, JourneyFeedbackProps {
  stage: TreatmentJourneyStage
  onCoursePressed: (course: TreatmentJourneySeries) => void
}

/** A stage of the treatment journey: what it is about, and its courses. */
export const TJStage = ({
  stage,
  onCoursePressed,
  onLike,
  onDislike,
  hasDismissedFeedback,
  ...links
}: Props) => (
  // With a `tabIndex`, the view can be scrolled by the keyboard.
  <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
    <MilestoneOverview
      picture={
        stage.picture && (
          <View style={styles.picture}>{getIconFromUrl(stage.picture, { isLarge: true })}</View>
        )
      }
      title={stage.title}
      description={stage.description}
      timeToComplete={stage.timeToComplete}
      listLabel={messages.milestonesHeaderTitle}
      milestones={stage.series}
      onCoursePressed={onCoursePressed}
      links={links}
    />
    <JourneyFeedback onLike={onLike} onDislike={onDislike} hasDismissedFeedback={hasDismissedFeedback} />
  </ScrollView>
)
