/*
 * Shows the cards, the goal dialog and the note widgets of the today screen with fixed data, so no
 * store or server takes part. The two records at the top feed the goal and task samples, while the
 * banner and the note info get no data from here. Presses lead nowhere because the handlers are
 * noop; only saving a note has a result, and it comes late.
 */
import { GoalModal } from '@zelto/app/screens/today/goal/GoalModal'
import { TaskCard } from '@zelto/app/screens/today/goal/TaskCard'
import { WeeklySummaryBanner } from '@zelto/app/screens/today/WeeklySummaryBanner'
import { type GoalRecord } from '@zelto/app/store/slices/goal'
import { type TaskRecord } from '@zelto/app/store/slices/tasks'
import { CreatePersonalNote } from '@zelto/experiences/notes/CreatePersonalNote'
import { PersonalNoteInfo } from '@zelto/experiences/notes/PersonalNoteInfo'
import { noop } from '@zelto/utils/noop'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ wide: { width: '100%', gap: 16 } })

/**
 * The assertion lets the record hold just these fields, so the compiler does not report one that
 * GoalModal needs and this object lacks.
 */
const goal = {
  title: 'Fewer carbs at breakfast',
  objective: 'Eat less than 10 grams of carbs before noon on five days',
  description: 'Swap bread and cereal for eggs, plain yogurt or leftovers of last night.',
  startDate: '2026-03-02',
  endDate: '2026-03-09',
  completionState: 'passed',
} as GoalRecord

const task = {
  type: 'action',
  header: 'This week',
  title: 'Tell your coach what you will have for breakfast',
  primaryCtaLabel: 'Write',
  secondaryCtaLabel: 'Done',
  isInProgress: false,
} as TaskRecord

/**
 * Spreads the overrides last, so a sample names only what differs: type="video" replaces 'action',
 * while isInProgress stays false from the base task.
 */
const Task = (own: Partial<TaskRecord>) => (
  <TaskCard task={{ ...task, ...own }} onPrimaryPress={noop} onSecondaryPress={noop} />
)

/**
 * Resolves to true after 1500 ms and never rejects, which leaves time to see the saving state but
 * never shows a failed save.
 */
const saveLater = () => new Promise<boolean>(resolve => setTimeout(() => resolve(true), 1500))

export const goalAndNotes: Page = {
  title: 'Goal and notes',
  largestFont: 1.4,
  samples: {
    TaskCard: () => (
      <View style={styles.wide}>
        <Task />
        <Task type="video" header="Video" title="Three breakfasts without bread" primaryCtaLabel="Watch" />
      </View>
    ),
    'TaskCard: being completed, with one button, without a header': () => (
      <View style={styles.wide}>
        <Task isInProgress />
        <Task header="" secondaryCtaLabel="" primaryCtaLabel="I have told my coach" />
      </View>
    ),
    GoalModal: () => <GoalModal goal={goal} />,
    WeeklySummaryBanner: () => (
      <View style={styles.wide}>
        <WeeklySummaryBanner />
      </View>
    ),
    'CreatePersonalNote: saving takes a moment': () => (
      <View style={styles.wide}>
        <CreatePersonalNote saveNote={saveLater} navigateToModal={noop} />
      </View>
    ),
    PersonalNoteInfo: () => <PersonalNoteInfo navigateToHistory={noop} />,
  },
}
