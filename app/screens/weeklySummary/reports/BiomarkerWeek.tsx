import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { ICON_SVGS } from '@zelto/theme/iconMaps'
import { Space } from '@zelto/theme/space'
import { StyleSheet, View } from 'react-native'
import AppButton from '../../../components/buttons/AppButton'
import { navigateTo } from '../../../navigation/router'
import { type WeeklyBiomarkerSummary } from '../../../store/slices/weeklySummary'
import { AverageCompared } from './AverageCompared'
import { LastWeekAnalysis } from './LastWeekAnalysis'
import { NoBiomarkerDataMessage } from './NoBiomarkerDataMessage'
import { WeekDays } from './WeekDays'
import { type WeekReport } from './weekReports'

const styles = StyleSheet.create({
  content: { gap: Space[5] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space[4],
    paddingBottom: Space[3],
    borderBottomWidth: 1,
    borderBottomColor: Colors.carbonGray300,
  },
  title: {
    ...FontWeight.semibold,
    flexShrink: 1,
    fontSize: FontSize[8],
    color: Colors.calciumBlue900,
  },
})

interface Props {
  report: WeekReport
  summary: WeeklyBiomarkerSummary | null
}

/** How one biomarker went in the last week. */
export const BiomarkerWeek = ({ report, summary }: Props) => {
  const { title, icon, roundsDays, analysis, article, kindOfData, testIDs } = report
  const Icon = ICON_SVGS[icon]
  const days = summary?.lastWeekDaily ?? []
  const hasData = !!summary?.lastWeekAvg
  const week = <WeekDays days={days} successRange={analysis?.successRange} isRounded={roundsDays} />
  return (
    <View testID={hasData ? testIDs.report : testIDs.noData} style={styles.content}>
      <View style={styles.header}>
        <AppText accessibilityRole="header" message={title} style={styles.title} />
        <View aria-hidden>
          <Icon />
        </View>
      </View>
      {hasData ? (
        <>
          <AverageCompared report={report} summary={summary} />
          {week}
          {analysis ? (
            <LastWeekAnalysis analysis={analysis} article={article} days={days} testID={testIDs.statement} />
          ) : (
            <AppButton
              type="secondary"
              labelMessage={article.label}
              onPress={() => navigateTo({ id: article.path })}
            />
          )}
        </>
      ) : (
        <>
          {week}
          <NoBiomarkerDataMessage kindOfData={kindOfData} />
        </>
      )}
    </View>
  )
}
