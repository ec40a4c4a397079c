import { Path, Svg } from '@zelto/platform/drawing'
import { StyleSheet, View } from 'react-native'
import { isStageComplete } from './progress'
import { DONE_COLOR, OPEN_COLOR, type RowPosition, timelinePath } from './timelinePath'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

const styles = StyleSheet.create({ paths: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })

interface Props {
  stageList: TreatmentJourneyStage[]
  /** Paths are drawn between the rows that have a position. */
  positions: RowPosition[]
  /** The index of a stage after which the path is green, even if the stage isn't complete yet. */
  greenStageIndex?: number
}

/** The path along the stages of the treatment journey. It is green up to the first stage that isn't complete. */
export const TimelinePaths = ({ stageList, positions, greenStageIndex }: Props) => (
  <View style={styles.paths}>
    <Svg width="100%" height="100%" fill="none" strokeWidth={4}>
      {positions.slice(1).map((to, index) => {
        const isPassed = stageList.slice(0, index + 1).every(isStageComplete)
        const isGreen = isPassed || index === greenStageIndex
        return (
          <Path
            key={stageList[index]!.id}
            d={timelinePath(positions[index]!, to)}
            stroke={isGreen ? DONE_COLOR : OPEN_COLOR}
          />
        )
      })}
    </Svg>
  </View>
)
