/*
 * Shows the goal as one pressable card in one of two forms, chosen by `completionState`. An empty
 * or missing state leads to the running form with the days left and a progress bar; any other
 * value leads to the ended form with an icon and the outcome. Both get the same goal record and
 * share the styles and the limit for the title's size, while what a press does is up to the
 * caller.
 */
import { cardStyle } from '@zelto/components/cards/Card'
import { useTheme } from '@zelto/components/styled'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import HelpButton from '../../../components/buttons/HelpButton'
import { type GoalRecord } from '../../../store/slices/goal'
import { getDaysLeftLabel } from './getDaysLeftLabel'

const BAR_HEIGHT = Space[5]
/**
 * Read once when the module loads, so a later change of the window's size doesn't change the icon.
 */
const ICON_SIZE = Sizes.isWindowSm() ? 35 : 50
/** The limit for the title's font size, so that long words still fit beside the icon on a narrow phone. */
const MAX_TITLE_SCALE = 1.25

/**
 * `bar` clips its content, so that a narrow fill stays within the rounded ends and one of more
 * than 100% stops at the edge.
 */
const styles = StyleSheet.create({
  card: { gap: Space[3], padding: Space[6] },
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

/** How far the patient has come with a goal, and when it ends. */
const RunningGoal = ({ goal }: { goal: GoalRecord }) => {
  const today = new Date(useToday())
  // Called even if `hideDuration` is set, because hooks have to run in the same order in each
  // render; the text is just not drawn then. The label is undefined after the goal's last day, and
  // the line is left out.
  const daysLeft = useMessageText(getDaysLeftLabel(goal.endDate, textLanguage(useIntl()), today))
  // Serves as both the width of the fill and the text beside it: 40 gives "40%" twice, and a
  // missing percentage gives "0%". `as const` keeps the type a number followed by a percent sign,
  // which a style's width accepts, unlike any string.
  const progress = `${goal.completedPercent ?? 0}%` as const
  return (
    <>
      <View style={styles.row}>
        <AppText type="h2" maxFontSizeMultiplier={MAX_TITLE_SCALE} style={styles.fill}>
          {goal.title}
        </AppText>
        {/* Without `onPress`, this is only an icon. The whole card is the button. */}
        <HelpButton />
      </View>
      {!goal.hideDuration && !!daysLeft && <AppText type="explanatory">{daysLeft}</AppText>}
      <AppText style={styles.text}>{goal.objective}</AppText>
      <View style={styles.row}>
        <View style={styles.bar}>
          <View style={[styles.filled, { width: progress }]} />
        </View>
        <AppText bold>{progress}</AppText>
      </View>
    </>
  )
}

/** Whether the patient has reached a goal that is over. */
const EndedGoal = ({ goal }: { goal: GoalRecord }) => {
  // Only "passed" counts as reached. Any other state that isn't empty, such as "failed", gets the
  // clock and the message for a missed goal.
  const isReached = goal.completionState === 'passed'
  // The standard outcome is looked up in any case, since it takes a hook, but it only shows if the
  // goal has no `goalCompletedMessage` or an empty one.
  const outcome = useMessageText(isReached ? messages.goalMet : messages.goalMissed)
  return (
    <View style={styles.row}>
      <View>
        <FontIcon
          name={isReached ? 'icon-logomark' : 'icon-clock'}
          size={ICON_SIZE}
          color={Colors.oxygenBlue700}
        />
      </View>
      <View style={styles.fill}>
        <AppText type="h2" maxFontSizeMultiplier={MAX_TITLE_SCALE}>
          {goal.title}
        </AppText>
        <AppText style={styles.text}>{goal.goalCompletedMessage || outcome}</AppText>
      </View>
    </View>
  )
}

/** The card of the patient's goal on Today. */
export const GoalCard = ({ goal, onPress }: { goal: GoalRecord; onPress: () => void }) => (
  <PressTarget pressedOpacity={0.6} style={[cardStyle(useTheme()), styles.card]} onPress={onPress}>
    {goal.completionState ? <EndedGoal goal={goal} /> : <RunningGoal goal={goal} />}
  </PressTarget>
)
