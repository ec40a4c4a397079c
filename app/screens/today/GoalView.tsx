/*
 * Draws the patient's goal as a card: with a progress bar while `completionState` is empty, and
 * with an icon and a result once it is set. `GoalView` starts the load and chooses the card, but
 * reads the goal and the error from the store, not from what the dispatch returns. Each card gets
 * the goal as a property and keeps no state of its own.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAppeared } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize } from '@zelto/theme/fonts'
import { GutterView } from '@zelto/theme/GutterView'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { fetchGoalIfNeeded } from '../../actions/goal'
import { useDispatch, useSelector } from '../../store/hooks'
import { type GoalRecord, selectGoal, selectGoalError } from '../../store/slices/goal'
import { daysLeft } from './daysLeft'
import { type SectionProps, useSectionLoad } from './useSectionLoad'

const BAR_HEIGHT = Space[5]
/**
 * Chosen once, when the module loads, so a later change of the window's size doesn't affect it.
 */
const ICON_SIZE = Sizes.isWindowSm() ? 35 : 50

const styles = StyleSheet.create({
  card: {
    gap: Space[3],
    padding: Space[5],
    borderRadius: Sizes.CARD_RADIUS,
    backgroundColor: Colors.white,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Theme.borderLight,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space[4] },
  fill: { flex: 1 },
  text: { fontSize: FontSize[5] },
  bar: {
    flex: 1,
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT,
    overflow: 'hidden',
    backgroundColor: Theme.goalProgressBarEmpty,
  },
  filled: { height: '100%', borderRadius: BAR_HEIGHT, backgroundColor: Theme.goalProgressBarFilled },
})

const RunningGoal = ({ goal }: { goal: GoalRecord }) => {
  // Called even if `hideDuration` is set, since hooks must run on each render. The card leaves the
  // line out if the text is empty.
  const ends = useMessageText(daysLeft(goal.endDate))
  // Without a value yet, the bar is empty and the text says "0%".
  const percent = goal.completedPercent ?? 0
  // With 40, "40%" is both the width of the filled part and the text beside the bar. `as const`
  // keeps the type of a percentage, which a plain string would lose and `width` needs.
  const share = `${percent}%` as const
  return (
    <View style={styles.card}>
      <AppText type="h2">{goal.title}</AppText>
      {!goal.hideDuration && !!ends && <AppText type="explanatory">{ends}</AppText>}
      <AppText style={styles.text}>{goal.objective}</AppText>
      <View style={styles.row}>
        <View
          accessible
          accessibilityRole="progressbar"
          aria-label={goal.title}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={percent}
          style={styles.bar}
        >
          <View style={[styles.filled, { width: share }]} />
        </View>
        <AppText bold>{share}</AppText>
      </View>
    </View>
  )
}

const EndedGoal = ({ goal }: { goal: GoalRecord }) => {
  // Any other state that is set counts as missed, and gets the clock.
  const isMet = goal.completionState === 'passed'
  // Only a fallback: the goal's own message takes precedence unless it is missing or empty.
  const outcome = useMessageText(isMet ? messages.goalMet : messages.goalMissed)
  return (
    <View style={[styles.card, styles.row]}>
      <FontIcon name={isMet ? 'icon-logomark' : 'icon-clock'} size={ICON_SIZE} color={Colors.oxygenBlue700} />
      <View style={styles.fill}>
        <AppText type="h2">{goal.title}</AppText>
        <AppText style={styles.text}>{goal.goalCompletedMessage || outcome}</AppText>
      </View>
    </View>
  )
}

/** The patient's current goal, or its outcome. An outdated one is loaded again when the screen comes into view. */
export const GoalView = ({ allLoaded, doneLoading }: SectionProps) => {
  const dispatch = useDispatch()
  const goal = useSelector(selectGoal)
  const hasFailed = useSelector(selectGoalError) !== null
  // The time of the last appearance takes the place of the page's `lastRefreshedAt` in the load
  // below. It is undefined until the screen has first appeared.
  const [appearedAt, setAppearedAt] = useState<number>()
  useAppeared(() => setAppearedAt(Date.now()))
  useSectionLoad({ lastRefreshedAt: appearedAt, doneLoading }, () => dispatch(fetchGoalIfNeeded()))
  // After a failed load, even a goal that is still in the store stays hidden. This has to come
  // after the hooks, or the section would neither load nor keep their order.
  if (!allLoaded || !goal?.title || hasFailed) return null
  return (
    <GutterView fills={false}>
      {goal.completionState ? <EndedGoal goal={goal} /> : <RunningGoal goal={goal} />}
    </GutterView>
  )
}
