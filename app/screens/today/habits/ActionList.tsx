import { ConfettiOverlay } from '@zelto/components/progress/ConfettiOverlay'
import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { CalendarHeartIcon } from '@zelto/icons/handDrawnIcons'
import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { Animation } from '@zelto/theme/animation'
import { AppText } from '@zelto/theme/AppText'
import { GutterView } from '@zelto/theme/GutterView'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { dayKey } from '@zelto/utils/days'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { fetchPrevious4WeeksPatientActions } from '../../../actions/patientActionsApi'
import { logEventPressedActionListInfo } from '../../../analytics/elementEvents'
import { getCommonProperties } from '../../../analytics/events'
import HelpButton from '../../../components/buttons/HelpButton'
import { SectionNotLoaded } from '../../../components/notices/SectionNotLoaded'
import { SectionSpinner } from '../../../components/notices/SectionSpinner'
import SectionHeader from '../../../components/text/SectionHeader'
import { navigateToInfoModal } from '../../../navigation/modals'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { useDispatch, useSelector } from '../../../store/hooks'
import { isOnDiabetesManagementNonClinical } from '../../../store/plans'
import { type RootState } from '../../../store/rootReducer'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { type SectionProps, useDailySectionLoad } from '../useSectionLoad'
import { HabitsInfo } from './HabitsInfo'
import { habitsSkeleton } from './habitsSkeleton'
import { TaskAction } from './TaskAction'

const styles = StyleSheet.create({
  // So that the confetti starts at the top of the page, wherever the section is.
  section: { position: 'static', zIndex: 1 },
  list: { borderBottomWidth: 1, borderBottomColor: Theme.borderLight },
  text: { paddingVertical: Space[4] },
  confetti: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
})

/** The ids of a day's habits, those that are done only once first. Undefined until they are loaded. */
const selectIdsOf = (day: number, { patientActions: { byId, byDate } }: RootState) => {
  const ids = byDate[dayKey(day)]
  const isOnce = (id: string) => byId[id]?.isRecurring === false
  return ids && [...ids.filter(isOnce), ...ids.filter(id => !isOnce(id))]
}

interface HabitRowsProps {
  today: number
  isLoading: boolean
  tryAgain: () => void
  onActionCompletion: (isLastOfDay: boolean) => void
}

const HabitRows = ({ today, isLoading, tryAgain, onActionCompletion }: HabitRowsProps) => {
  const ids = useSelector(state => selectIdsOf(today, state), shallowEqual)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  if (!ids && isLoading) return <SectionSpinner />
  if (!ids) return <SectionNotLoaded title={messages.habitsNotLoaded} tryAgain={tryAgain} />
  if (!ids.length) {
    const message = isOnDiabetesManagementNonClinical(plan) ? messages.noHabitsYet : messages.noHabits
    return <AppText message={message} style={styles.text} />
  }
  return ids.map((id, index) => (
    <TaskAction
      key={id}
      patientActionId={id}
      isLastActionInList={index === ids.length - 1}
      onActionCompletion={onActionCompletion}
    />
  ))
}

const HabitsHelp = () => {
  const planDefinitionName = useSelector(selectCurrentPlanDefinitionName)
  const explain = () => {
    logEventPressedActionListInfo(getCommonProperties(TODAY_SCREEN_ID))
    void navigateToInfoModal({ children: <HabitsInfo planDefinitionName={planDefinitionName} /> })
  }
  return <HelpButton onPress={explain} />
}

/** The habits of the day, to be checked off. */
export const ActionList = ({ page, allLoaded, ...section }: SectionProps) => {
  const dispatch = useDispatch()
  const { today, isLoading, tryAgain } = useDailySectionLoad(section, () =>
    dispatch(fetchPrevious4WeeksPatientActions()),
  )

  const [hasConfetti, setConfetti] = useState(false)
  const onActionCompletion = useCallback(
    (isLastOfDay: boolean) => {
      tryAgain()
      if (isLastOfDay && shouldAnimate()) setTimeout(() => setConfetti(true), Animation.ANIM_DURATION_DEFAULT)
    },
    [tryAgain],
  )

  return (
    <View ref={page.habitsRef} collapsable={false} tabIndex={-1} style={styles.section}>
      {allLoaded ? (
        <GutterView fills={false}>
          <SectionHeader
            size="Small"
            blackLabel
            bottomMargin={false}
            labelMessage={messages.habitsHeading}
            icon={<CalendarHeartIcon />}
            accessory={<HabitsHelp />}
          />
          <View style={styles.list}>
            <HabitRows
              today={today}
              isLoading={isLoading}
              tryAgain={tryAgain}
              onActionCompletion={onActionCompletion}
            />
          </View>
        </GutterView>
      ) : (
        <SkeletonPlaceholder layout={habitsSkeleton} />
      )}
      <View pointerEvents="none" style={styles.confetti}>
        <ConfettiOverlay
          isVisible={hasConfetti}
          scrollPosition={page.scrollPosition}
          statusBarHeight={Sizes.STATUS_BAR_HEIGHT}
          onAnimationComplete={() => setConfetti(false)}
        />
      </View>
    </View>
  )
}
