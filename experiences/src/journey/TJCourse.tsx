import { messages } from '@zelto/translations/messages'
import { ScrollView } from 'react-native'
import { type JourneyLinks } from './MilestoneCard'
import { MilestoneOverview } from './MilestoneOverview'
import { type TreatmentJourneySeries } from './TreatmentJourneyStage'

/** A course of the treatment journey: what it is about, and its actions. */
export const TJCourse = ({ course, ...links }: JourneyLinks & { course: TreatmentJourneySeries }) => (
  // With a `tabIndex`, the view can be scrolled by the keyboard.
  <ScrollView tabIndex={0}>
    <MilestoneOverview
      title={course.title}
      description={course.description}
      fullPicture={course.picture}
      listLabel={messages.courseActivitiesHeaderTitle}
      milestones={course.actions.map(action => ({
        backendId: action.contentId,
        title: action.title,
        actions: [action],
      }))}
      course={course}
      links={links}
    />
  </ScrollView>
)
