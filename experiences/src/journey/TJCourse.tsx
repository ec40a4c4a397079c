import { ProgressiveImage } from '@zelto/components/content/ProgressiveImage'
import { messages } from '@zelto/translations/messages'
import { Pill } from '@zelto/ui-kit/components/display/Pill'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type JourneyLinks } from './MilestoneCard'
import { MilestoneOverview } from './MilestoneOverview'
import { type TreatmentJourneySeries } from './TreatmentJourneyStage'

export const TESTID_PIC = 'testid_pic'

const styles = StyleSheet.create({ pill: { position: 'absolute', left: 16, bottom: 12 } })

/** The picture of a course, with the word "Course" in its corner. */
const CoursePicture = ({ url }: { url: string }) => (
  <View testID={TESTID_PIC}>
    <ProgressiveImage
      imageProps={{ source: { uri: url }, resizeMode: 'cover', width: '100%', height: 150 }}
    />
    <View style={styles.pill}>
      <Pill variant="blue" iconName="book-flip-page" text={messages.course} />
    </View>
  </View>
)

/** A course of the treatment journey: what it is about, and its actions. */
export const TJCourse = ({ course, ...links }: JourneyLinks & { course: TreatmentJourneySeries }) => (
  // With a `tabIndex`, the view can be scrolled by the keyboard.
  <ScrollView tabIndex={0}>
    <MilestoneOverview
      picture={course.picture && <CoursePicture url={course.picture} />}
      title={course.title}
      description={course.description}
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
