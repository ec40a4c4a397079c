import { messages } from '@zelto/translations/messages'
import { ScrollView } from 'react-native'
import { type JourneyLinks, MilestoneOverview } from './MilestoneOverview'
import { type TreatmentJourneySeries } from './TreatmentJourneyStage'

/** All about one course of the treatment journey, with its steps. */
export const TJCourse = ({ course, ...links }: JourneyLinks & { course: TreatmentJourneySeries }) => (
  // With `tabIndex` the keyboard can scroll it.
  <ScrollView tabIndex={0}>
    <MilestoneOverview
      {...links}
      title={course.title}
      description={course.description}
      fullPicture={course.picture}
      listLabel={messages.courseActivitiesHeaderTitle}
      milestones={course.actions.map(action => ({
        backendId: action.contentId,
        title: action.title,
        actions: [action],
      }))}
    />
  </ScrollView>
)
