import { messages } from '@zelto/translations/messages'
import { ScrollView, StyleSheet } from 'react-native'
import { JourneyFeedback, type JourneyFeedbackProps } from './JourneyFeedback'
import { type JourneyLinks, MilestoneOverview } from './MilestoneOverview'
import { type TreatmentJourneySeries, type TreatmentJourneyStage } from './TreatmentJourneyStage'

const styles = StyleSheet.create({ content: { paddingTop: 25, paddingBottom: 75 } })

interface Props extends JourneyLinks, JourneyFeedbackProps {
  stage: TreatmentJourneyStage
  onCoursePressed: (course: TreatmentJourneySeries) => void
}

/** All about one stage of the treatment journey, with its courses. */
export const TJStage = ({ stage, onLike, onDislike, hasDismissedFeedback, ...links }: Props) => (
  // With `tabIndex` the keyboard can scroll it.
  <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
    <MilestoneOverview
      {...links}
      title={stage.title}
      description={stage.description}
      timeToComplete={stage.timeToComplete}
      iconPicture={stage.picture}
      listLabel={messages.milestonesHeaderTitle}
      milestones={stage.series}
    />
    <JourneyFeedback {...{ onLike, onDislike, hasDismissedFeedback }} />
  </ScrollView>
)
