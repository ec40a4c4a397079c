/*
 * Renders the insight texts for each kind of reading with invented averages, one situation per
 * sample. A small builder makes the data from a baseline and a current average, and a second
 * record covers a period that has no baseline. Each sample passes its data and a timeframe
 * straight to the component, so nothing is kept between renders.
 */
import {
  BloodPressureInsights,
  FastingGlucoseInsights,
  KetoneInsights,
  NonFastingGlucoseInsights,
  WeightInsights,
} from '@zelto/app/screens/history/insights/readingInsights'
import { type BiomarkerInsight } from '@zelto/wire/graphData'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ wide: { width: '100%', gap: 32 } })
const Wide = ({ children }: { children: ReactNode }) => <View style={styles.wide}>{children}</View>

/**
 * Only the averages vary; the share in the goal range is 40 before and 65 now in each sample that
 * uses this. The weight pair 210.52 and 210.48 differs by 0.04, and both give 210.5 at one
 * decimal, hence "without a change".
 */
const insight = (baseline: number, current: number): BiomarkerInsight => ({
  averages: { baseline, current },
  percentInGoalRange: { baseline: 40, current: 65 },
})
/**
 * Has neither averages.baseline nor percentInGoalRange, which the assertion hides from the
 * compiler.
 */
const onlyCurrent = { averages: { current: 128 } } as BiomarkerInsight

export const graphInsights: Page = {
  title: 'Insights below graphs',
  samples: {
    'FastingGlucoseInsights: a fall, and more readings in the goal range': () => (
      <Wide>
        <FastingGlucoseInsights data={insight(142.4, 118.6)} graphTimeframe="month" />
      </Wide>
    ),
    'NonFastingGlucoseInsights: without readings of the last days': () => (
      <Wide>
        <NonFastingGlucoseInsights graphTimeframe="month" />
      </Wide>
    ),
    'KetoneInsights: over all time': () => (
      <Wide>
        <KetoneInsights data={insight(0.84, 1.26)} graphTimeframe="all" />
      </Wide>
    ),
    'WeightInsights: without a change': () => (
      <Wide>
        <WeightInsights data={insight(210.52, 210.48)} graphTimeframe="month" />
      </Wide>
    ),
    'BloodPressureInsights: with readings, and without any of the first days': () => (
      <Wide>
        <BloodPressureInsights
          data={{ bloodPressureTop: insight(138, 121), bloodPressureBottom: insight(79, 84) }}
          graphTimeframe="month"
        />
        <BloodPressureInsights
          data={{ bloodPressureTop: onlyCurrent, bloodPressureBottom: onlyCurrent }}
          graphTimeframe="month"
        />
      </Wide>
    ),
  },
}
