import { GutterView } from '@zelto/theme/GutterView'
import { Animated } from 'react-native'
import { type SectionProps } from '../useSectionLoad'
import { followScroll } from './followScroll'
import { GoalCard } from './GoalCard'
import { useGoal } from './useGoal'

/** The section of Today with the patient's goal. Shows nothing for patients without one. A press opens the details. */
export const GoalView = ({ page, allLoaded, doneLoading }: SectionProps) => {
  const { goal, openModal } = useGoal({ onLoaded: doneLoading })
  if (!allLoaded || !goal) return null
  return (
    <GutterView fills={false} ref={page.goalRef}>
      <Animated.View style={followScroll(page)}>
        <GoalCard goal={goal} onPress={openModal} />
      </Animated.View>
    </GutterView>
  )
}
