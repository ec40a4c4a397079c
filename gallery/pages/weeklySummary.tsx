/*
 * Feeds the parts of the weekly summary with fixed data, so that they can be seen both filled and
 * with data missing. The constants at the top go into the samples as props, and the wide style
 * gives each sample the full width, with a gap of 32 between stacked variants.
 */
import { A1cEstimation } from '@zelto/app/screens/weeklySummary/a1c/A1cEstimation'
import { CareTeam } from '@zelto/app/screens/weeklySummary/CareTeam'
import { InsightsSummary } from '@zelto/app/screens/weeklySummary/InsightsSummary'
import { BiomarkerReport } from '@zelto/app/screens/weeklySummary/reports/BiomarkerReport'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ wide: { width: '100%', gap: 32 } })

/**
 * Dates follow the position, so the fourth value belongs to 2026-06-04. The zero before the day is
 * fixed, which limits a list to nine values: a tenth would get 2026-06-010. A null stands for a
 * day without a value.
 */
const week = (values: (number | null)[]) =>
  values.map((value, index) => ({ date: `2026-06-0${index + 1}`, value }))

const glucose = {
  firstReading: 162,
  lastWeekAvg: 112.4,
  twoWeeksAgoAvg: 117.6,
  lastWeekDaily: week([108, 131, 102, null, 118, 124, 99]),
}
const ketones = {
  firstReading: 0.2,
  lastWeekAvg: 1.2,
  twoWeeksAgoAvg: 1.4,
  lastWeekDaily: week([0.8, 0.3, 0.4, 4.1, null, 1.3, null]),
}
/**
 * The average of two weeks ago is missing here, unlike above, so the report also shows a measure
 * that has nothing to compare with.
 */
const weight = {
  firstReading: 215.5,
  lastWeekAvg: 201.8,
  twoWeeksAgoAvg: null,
  lastWeekDaily: week([203.2, 202.4, 202, 201.6, 201.8, null, 200.2]),
}

const baselineOf = (a1cBaseline: number) => ({ a1cBaseline, labDate: '2025-04-12' })
/**
 * The bounds lie 0.26 to either side of 6.8. Of the baselines in the sample, 8 is above this
 * range, 6 is below it, and 6.8 equals the estimate.
 */
const estimate = {
  estimatedA1cLowerbound: 6.54,
  estimatedA1cUpperbound: 7.06,
  estimatedA1c: 6.8,
  recordedOn: '2026-06-03',
}

const coach = { fullname: 'Maria Alvarez', photoUrl: null }
const provider = { fullname: 'Dr. Theodora Papadopoulou-Whitfield', photoUrl: null }

export const weeklySummary: Page = {
  title: 'Weekly summary',
  largestFont: 1.4,
  samples: {
    BiomarkerReport: () => (
      <View style={styles.wide}>
        <BiomarkerReport glucose={glucose} ketones={ketones} weight={weight} />
      </View>
    ),
    'BiomarkerReport: a week without data': () => (
      <View style={styles.wide}>
        <BiomarkerReport glucose={null} ketones={null} weight={null} />
      </View>
    ),
    'A1cEstimation: below, above and around the baseline': () => (
      <View style={styles.wide}>
        {[8, 6, 6.8].map(a1c => (
          <A1cEstimation key={a1c} status="normal" baseline={baselineOf(a1c)} estimate={estimate} />
        ))}
      </View>
    ),
    'A1cEstimation: why there is none': () => (
      <View style={styles.wide}>
        {['no_estimate', 'low_confidence', 'invalid_base_A1c'].map(status => (
          <A1cEstimation key={status} status={status} baseline={null} estimate={null} />
        ))}
      </View>
    ),
    'InsightsSummary: a week without insights': () => (
      <View style={styles.wide}>
        <InsightsSummary insights={[]} />
      </View>
    ),
    CareTeam: () => (
      <View style={styles.wide}>
        <CareTeam coach={coach} physician={provider} />
        <CareTeam coach={null} physician={provider} />
      </View>
    ),
  },
}
