import { Heading, TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type JourneyLinks } from './MilestoneCard'
import { MilestoneRow } from './MilestoneRow'
import { type TreatmentJourneySeries } from './TreatmentJourneyStage'

export const TESTID_TITLE = 'testid_title'
export const TESTID_DESCRIPTION = 'testid_description'
export const TESTID_TIME = 'testid_time'
export const TESTID_LABEL = 'testid_label'

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 600, alignSelf: 'center' },
  texts: { alignItems: 'center', gap: 8, paddingTop: 20, paddingHorizontal: 24 },
  centered: { textAlign: 'center' },
  list: { paddingTop: 30, paddingHorizontal: 24, paddingBottom: 25 },
  label: { marginBottom: 24 },
})

interface Props {
  /** Stands above the title. */
  picture: ReactNode
  title: MessageDescriptor
  description?: MessageDescriptor
  timeToComplete?: MessageDescriptor
  /** The heading of the milestones. */
  listLabel: MessageDescriptor
  milestones: TreatmentJourneySeries[]
  /** The course whose actions the milestones are, if the overview is that of a course. */
  course?: TreatmentJourneySeries
  /** Opens a milestone that has several actions. Those of a course have only one. */
  onCoursePressed?: (course: TreatmentJourneySeries) => void
  links: JourneyLinks
}

/**
 * What `TJStage` and `TJCourse` have in common: a picture, the texts, and a list of milestones with the patient's progress.
 * The milestones of a stage are its courses. Those of a course are its actions, each passed as a series of one action.
 */
export const MilestoneOverview = (props: Props) => {
  const { course, onCoursePressed, links } = props
  const description = useMessageText(props.description)
  const timeToComplete = useMessageText(props.timeToComplete)
  const milestones = props.milestones.filter(({ actions }) => actions.length)
  return (
    <View style={styles.column}>
      {props.picture}
      <View style={styles.texts}>
        <Heading size={2} style={styles.centered} testID={TESTID_TITLE}>
          {useMessageText(props.title)}
        </Heading>
        {!!description && (
          <TessorBody
            size={18}
            weight="light"
            lineHeightMultiplier={1.4}
            style={styles.centered}
            testID={TESTID_DESCRIPTION}
          >
            {description}
          </TessorBody>
        )}
        {!!timeToComplete && (
          <TessorBody lineHeightMultiplier={1.4} style={styles.centered} testID={TESTID_TIME}>
            {timeToComplete}
          </TessorBody>
        )}
      </View>
      <View style={styles.list}>
        <Heading size={3} style={styles.label} testID={TESTID_LABEL}>
          {useMessageText(props.listLabel)}
        </Heading>
        {milestones.map((milestone, index) => (
          <MilestoneRow
            key={milestone.actions[0]!.id}
            milestone={milestone}
            course={course}
            isLast={index === milestones.length - 1}
            links={links}
            onCoursePressed={onCoursePressed}
          />
        ))}
      </View>
    </View>
  )
}
