import { TILE_ICON_COLOR } from '@zelto/components/labels/IconTile'
import { ConfettiOverlay } from '@zelto/components/progress/ConfettiOverlay'
import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { CalendarHeartIcon } from '@zelto/icons/handDrawnIcons'
import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { Animation } from '@zelto/theme/animation'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { fetchPrevious4WeeksPatientActions } from '../../../actions/patientActionsApi'
import { logEventPressedActionListInfo } from '../../../analytics/elementEvents'
import { getCommonProperties } from '../../../analytics/events'
import HelpButton from '../../../components/buttons/HelpButton'
import SectionHeader from '../../../components/text/SectionHeader'
import { navigateToInfoModal } from '../../../navigation/modals'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { SectionCard } from '../SectionCard'
import { type SectionProps, useDailySectionLoad } from '../useSectionLoad'
import { HabitRows } from './HabitRows'
import { HabitsInfo } from './HabitsInfo'
import { habitsSkeleton } from './habitsSkeleton'

const styles = StyleSheet.create({
  // With `static`, the confetti is positioned from the top of the page instead of the section.
  section: { position: 'static', zIndex: 1 },
  confetti: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
})

/** Opens an explanation of habits. */
const HabitsHelp = () => {
  const planDefinitionName = useSelector(selectCurrentPlanDefinitionName)
  const explain = () => {
    logEventPressedActionListInfo(getCommonProperties(TODAY_SCREEN_ID))
    void navigateToInfoModal({ children: <HabitsInfo planDefinitionName={planDefinitionName} /> })
  }
  return <HelpButton onPress={explain} />
}

/**
 * The section of Today with the patient's habits, which they check off each day. Confetti praises the last one of the day. The
 * back end and the store call habits "patient actions".
 */
export const ActionList = ({ page, allLoaded, ...section }: SectionProps) => {
  const dispatch = useDispatch()
  const {
    today,
    isLoading,
    tryAgain: reload,
  } = useDailySectionLoad(section, () => dispatch(fetchPrevious4WeeksPatientActions()))

  const [isConfettiVisible, setConfettiVisible] = useState(false)
  // Memoized, because another function would render all rows again.
  const onHabitCompleted = useCallback(
    (isLastOfDay: boolean) => {
      reload()
      const showConfetti = () => setConfettiVisible(true)
      // Waits for the animation of the checkbox.
      if (isLastOfDay && shouldAnimate()) setTimeout(showConfetti, Animation.ANIM_DURATION_DEFAULT)
    },
    [reload],
  )

  return (
    // A card above can scroll here and move the focus: see `scrollToHabits`. That needs a `tabIndex`, and on Android a view that
    // isn't collapsed.
    <View ref={page.habitsRef} collapsable={false} tabIndex={-1} style={styles.section}>
      {allLoaded ? (
        <SectionCard>
          <SectionHeader
            size="Medium"
            bottomMargin={false}
            labelMessage={messages.habitsHeading}
            icon={<CalendarHeartIcon color={TILE_ICON_COLOR} />}
            accessory={<HabitsHelp />}
          />
          <HabitRows
            today={today}
            isLoading={isLoading}
            reload={reload}
            onHabitCompleted={onHabitCompleted}
          />
        </SectionCard>
      ) : (
        <SkeletonPlaceholder layout={habitsSkeleton} />
      )}
      <View pointerEvents="none" style={styles.confetti}>
        <ConfettiOverlay
          isVisible={isConfettiVisible}
          scrollPosition={page.scrollPosition}
          statusBarHeight={Sizes.STATUS_BAR_HEIGHT}
          onAnimationComplete={() => setConfettiVisible(false)}
        />
      </View>
    </View>
  )
}
