/*
 * Lays out one biomarker's week: heading, average with its comparisons, a column per weekday, and
 * a conclusion. The `WeekReport` supplies texts, rounding and limits, while the summary supplies
 * the numbers. Emergencies are worked out here once and handed to the average and the analysis, so
 * that both hold back praise for the same weeks.
 */
import { ICON_SVGS } from '@zelto/theme/iconMaps'
import { Space } from '@zelto/theme/space'
import { StyleSheet, View } from 'react-native'
import AppButton from '../../../components/buttons/AppButton'
import SectionHeader from '../../../components/text/SectionHeader'
import { navigateTo } from '../../../navigation/router'
import { isBetween } from '../../../store/reducerHelpers'
import { type WeeklyBiomarkerSummary } from '../../../store/weeklySummaryAnswer'
import { LastWeekAnalysis } from './LastWeekAnalysis'
import { LastWeekAvgCompared } from './LastWeekAvgCompared'
import { LastWeekDaily } from './LastWeekDaily'
import { NoBiomarkerDataMessage } from './NoBiomarkerDataMessage'
import { isEmergency, roundDay, type WeekReport } from './weekReports'

const styles = StyleSheet.create({ content: { gap: Space[5] } })

interface Props {
  report: WeekReport
  summary: WeeklyBiomarkerSummary | null
}

/** The values of one biomarker in the last week, compared with earlier ones. */
export const BiomarkerWeek = ({ report, summary }: Props) => {
  const { title, icon, analysis, article, kindOfData, testIDs } = report
  const Icon = ICON_SVGS[icon]
  const days = summary?.lastWeekDaily ?? []
  // An average of 0 counts as no data, just like null or a missing summary.
  const hasData = !!summary?.lastWeekAvg
  // The average is checked along with the days, so a dangerous average counts even if
  // `lastWeekDaily` is empty.
  const hasEmergency = [summary?.lastWeekAvg, ...days.map(({ value }) => value)].some(value =>
    isEmergency(report, value),
  )
  // The range is tested with the rounded value, the emergency with the raw one. Ketones of 5.04
  // round to 5, which is in the range, but 5.04 is above 5, so the day isn't marked. Without an
  // `analysis`, as for weight, no day is.
  const isSuccess = (value: number | null) =>
    !!analysis && isBetween(roundDay(report, value), ...analysis.successRange) && !isEmergency(report, value)

  const renderConclusion = () => {
    if (!hasData) return <NoBiomarkerDataMessage kindOfData={kindOfData} />
    if (analysis)
      return <LastWeekAnalysis report={report} analysis={analysis} days={days} hasEmergency={hasEmergency} />
    return (
      <AppButton
        type="secondary"
        labelMessage={article.label}
        onPress={() => navigateTo({ id: article.path })}
      />
    )
  }
  return (
    <View testID={hasData ? testIDs.report : testIDs.noData} style={styles.content}>
      <SectionHeader
        labelMessage={title}
        bottomMargin={false}
        accessory={
          <View aria-hidden>
            <Icon />
          </View>
        }
      />
      {!!summary?.lastWeekAvg && (
        <LastWeekAvgCompared
          report={report}
          lastWeekAvg={summary.lastWeekAvg}
          twoWeeksAgoAvg={summary.twoWeeksAgoAvg}
          firstReading={summary.firstReading}
          hasEmergency={hasEmergency}
        />
      )}
      <LastWeekDaily report={report} days={days} isSuccess={isSuccess} />
      {renderConclusion()}
    </View>
  )
}
