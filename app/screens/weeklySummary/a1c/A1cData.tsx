/*
 * Shows the figures of the A1c section one below the other: the estimated range for a week, the
 * measured baseline with its change, and the threshold. The texts and the change are worked out
 * first, with the help of `a1cFigures`, and then laid out. A link at the end opens a modal about
 * the accuracy of the estimate.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Palette } from '@zelto/theme/palette'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { MONTH_DAY_AND_YEAR_FORMAT } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { parseDayKey } from '@zelto/utils/days'
import { textLanguage } from '@zelto/utils/messages'
import { roundToTenth } from '@zelto/utils/numbers'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { navigateToInfoModal } from '../../../navigation/modals'
import { type BaselineA1c, type A1cEstimate } from '../../../store/weeklySummaryAnswer'
import { ChangeArrow } from '../ChangeArrow'
import { changeFromBaseline, weekUntil } from './a1cFigures'
import { A1C_ACCURACY, A1cInfo } from './A1cInfo'

/**
 * Only shown, and not compared with the patient's figures.
 */
const DIABETES_THRESHOLD = '6.5'

/**
 * `decrease` and `increase` must keep these names, because the direction from `changeFromBaseline`
 * is used as the key. `figures` may wrap, so that large letters move the change to the next line.
 * `minHeight` keeps the link tall enough to tap.
 */
const styles = StyleSheet.create({
  column: { gap: Space[4] },
  estimate: { ...FontWeight.semibold, fontSize: FontSize[11], color: Palette.carbonLight },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Space[3] },
  decrease: { color: Colors.hydrogenGreen700 },
  increase: { color: Colors.ironRed700 },
  accuracy: { paddingTop: Space[5] },
  link: { justifyContent: 'center', minHeight: 44 },
})

/**
 * Both parts are required, so the caller has to check for null first, as `A1cEstimation` does.
 */
interface Props {
  baseline: BaselineA1c
  estimate: A1cEstimate
}

/**
 * The estimated range of the patient's A1c, the A1c that a laboratory measured before the treatment (baseline), and the threshold
 * of diabetes.
 */
export const A1cData = ({ baseline: { a1cBaseline, labDate }, estimate }: Props) => {
  const { estimatedA1cLowerbound: lower, estimatedA1cUpperbound: upper, recordedOn } = estimate
  const language = textLanguage(useIntl())
  // `recordedOn` is taken as the last day of the week: June 3rd gives "May 28th" as the first day
  // and "3rd" as the last.
  const week = useMessageText(messages.a1cLastWeek, weekUntil(recordedOn, language))
  const date = formatDate(parseDayKey(labDate), MONTH_DAY_AND_YEAR_FORMAT, language)
  const baselineLabel = useMessageText(messages.a1cBaseline, { date })
  // Each bound is rounded by itself, so 6.12 and 6.58 become "6.1–6.6 %".
  const range = `${roundToTenth(lower)}–${roundToTenth(upper)} %`
  // A baseline of 6.4 lies within a range from 6.1 to 6.6. Then `change` is undefined, and the
  // baseline stands without an arrow or a difference.
  const change = changeFromBaseline(a1cBaseline, lower, upper)
  // The hook is called even without a change, because hooks can't be conditional. The arrow needs
  // this label for screen readers, as the text beside it gives only the size of the change and not
  // its direction.
  const direction = useMessageText(change && messages[change.direction])
  return (
    <View style={styles.column}>
      <View>
        <AppText>{week}</AppText>
        <AppText style={styles.estimate}>{range}</AppText>
      </View>
      <View>
        <AppText>{baselineLabel}</AppText>
        <View style={styles.figures}>
          <AppText bold>{roundToTenth(a1cBaseline)}</AppText>
          {change && (
            <>
              <ChangeArrow direction={change.direction} label={direction} style={styles[change.direction]} />
              <AppText style={styles[change.direction]}>{change.range}</AppText>
            </>
          )}
        </View>
      </View>
      <View>
        <AppText message={messages.a1cThreshold} />
        <AppText bold>{DIABETES_THRESHOLD}</AppText>
      </View>
      <AppText message={messages.a1cIsMarker} />
      <View style={styles.accuracy}>
        <AppText message={messages.a1cMayVary} />
        <PressTarget
          pressedOpacity={0.6}
          onPress={() => void navigateToInfoModal({ children: <A1cInfo {...A1C_ACCURACY} /> })}
          style={styles.link}
        >
          <AppText bold type="link" message={messages.a1cLearnAccuracy} />
        </PressTarget>
      </View>
    </View>
  )
}
