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
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { textLanguage } from '@zelto/utils/messages'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { Animated, StyleSheet, View } from 'react-native'
import { fetchGoalIfNeeded } from '../../../actions/goalActions'
import HelpButton from '../../../components/buttons/HelpButton'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type GoalRecord, selectGoal } from '../../../store/slices/goal'
import { type SectionProps, useSectionLoad } from '../useSectionLoad'
import { followScroll } from './followScroll'
import { getDaysLeftLabel } from './getDaysLeftLabel'
import { useGoalDetails } from './useGoalDetails'

const BAR_HEIGHT = Space[5]
const ICON_SIZE = Sizes.isWindowSm() ? 35 : 50
/** With the largest font, long words still fit between the icon and the edge of a narrow phone. */
const TITLE_GROWTH = 1.25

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
  const today = new Date(useToday())
  const ends = useMessageText(getDaysLeftLabel(goal.endDate, textLanguage(useIntl()), today))
  const share = `${goal.completedPercent ?? 0}%` as const
  return (
    <>
      <View style={styles.row}>
        <AppText type="h2" maxFontSizeMultiplier={TITLE_GROWTH} style={styles.fill}>
          {goal.title}
        </AppText>
        <HelpButton />
      </View>
      {!goal.hideDuration && !!ends && <AppText type="explanatory">{ends}</AppText>}
      <AppText style={styles.text}>{goal.objective}</AppText>
      <View style={styles.row}>
        <View style={styles.bar}>
          <View style={[styles.filled, { width: share }]} />
        </View>
        <AppText bold>{share}</AppText>
      </View>
    </>
  )
}

const EndedGoal = ({ goal }: { goal: GoalRecord }) => {
  const isMet = goal.completionState === 'passed'
  const outcome = useMessageText(isMet ? messages.goalMet : messages.goalMissed)
  return (
    <View style={styles.row}>
      <View>
        <FontIcon
          name={isMet ? 'icon-logomark' : 'icon-clock'}
          size={ICON_SIZE}
          color={Colors.oxygenBlue700}
        />
      </View>
      <View style={styles.fill}>
        <AppText type="h2" maxFontSizeMultiplier={TITLE_GROWTH}>
          {goal.title}
        </AppText>
        <AppText style={styles.text}>{goal.goalCompletedMessage || outcome}</AppText>
      </View>
    </View>
  )
}

/** The patient's current goal, or its outcome. An outdated one is loaded again when the screen comes into view. */
export const GoalView = ({ page, allLoaded, doneLoading }: SectionProps) => {
  const dispatch = useDispatch()
  const loaded = useSelector(selectGoal)
  const goal = loaded?.title ? loaded : undefined
  const details = useGoalDetails(goal)
  const [appearedAt, setAppearedAt] = useState<number>()
  useAppeared(() => setAppearedAt(Date.now()))
  useSectionLoad({ lastRefreshedAt: appearedAt, doneLoading }, async () => {
    await details.markedAsSeen.current
    await dispatch(fetchGoalIfNeeded())
  })
  if (!allLoaded || !goal) return null
  return (
    <GutterView fills={false} ref={page.goalRef}>
      <Animated.View style={followScroll(page)}>
        <PressTarget pressedOpacity={0.6} style={styles.card} onPress={details.openModal}>
          {goal.completionState ? <EndedGoal goal={goal} /> : <RunningGoal goal={goal} />}
        </PressTarget>
      </Animated.View>
    </GutterView>
  )
}
