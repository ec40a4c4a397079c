import { captureMessage } from '@zelto/platform/crashReporter'
import { marketing } from '@zelto/platform/marketing'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { messages } from '@zelto/translations/messages'
import { type ComponentType, useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { ViewableElement } from '../../../analytics/elements'
import { getCommonProperties, logViewedEvent } from '../../../analytics/events'
import HelpButton from '../../../components/buttons/HelpButton'
import SectionHeader from '../../../components/text/SectionHeader'
import { navigateToInfoModal } from '../../../navigation/modals'
import { WEEKLY_SUMMARY_SCREEN_ID } from '../../../navigation/screenIds'
import { type BaselineA1c, type A1cEstimate } from '../../../store/weeklySummaryAnswer'
import { SummarySection } from '../SummarySection'
import { A1cData } from './A1cData'
import { A1C_DEFINITION, A1cInfo } from './A1cInfo'
import { A1cInvalidBase, A1cLowConfidence, AnalysisNoEstimate } from './A1cNotices'

/** The status if there is an estimate. A response without a status means the same. */
const NORMAL = 'normal'

/** What is shown instead of an estimate, by the status from the back end. */
const NOTICES: Partial<Record<string, ComponentType>> = {
  below_program_days_threshold: AnalysisNoEstimate,
  no_estimate: AnalysisNoEstimate,
  invalid_base_A1c: A1cInvalidBase,
  low_confidence: A1cLowConfidence,
}

/** The name under which the crash reporter groups these reports. It looks like a path, but no file has it. */
const REPORTED_PATH = 'app/components/weekly_summary/Reports/A1cEstimation'

const BRAZE_A1C_VIEWED = 'a1c_estimation_viewed'

interface Props {
  /** `NORMAL`, or one of the `NOTICES`. The back end may also send a status that this version of the app doesn't know. */
  status: string | undefined
  baseline: BaselineA1c | null
  estimate: A1cEstimate | null
}

/** Returns what is wrong with the data from the back end, or undefined if they can be shown. */
const findFault = ({ status: sentStatus, baseline, estimate }: Props) => {
  // Without a status, the estimate counts as normal.
  const status = sentStatus || NORMAL
  if (NOTICES[status]) return undefined
  if (status !== NORMAL) return `Invalid a1cEstimationStatus: ${status}`
  return baseline && estimate ? undefined : `a1cEstimationStatus is ${status} but no data was returned`
}

/** The estimate of the patient's A1c, or the reason why there is none. If the data can't be shown, that is reported. */
export const A1cEstimation = (props: Props) => {
  const { status, baseline, estimate } = props
  const fault = findFault(props)
  const Notice = NOTICES[status || NORMAL]

  const reportView = useEffectEvent(() => {
    const properties = { estimationStatus: status }
    logViewedEvent(ViewableElement.A1cEstimation, {
      ...getCommonProperties(WEEKLY_SUMMARY_SCREEN_ID),
      ...properties,
    })
    void marketing.logCustomEvent(BRAZE_A1C_VIEWED, properties)
  })
  // Counts for every status, also for one that this version of the app can't show.
  useEffect(() => reportView(), [])
  useEffect(() => {
    if (!fault) return
    captureMessage('invalid data', { level: 'warning', extra: { filepath: REPORTED_PATH, message: fault } })
  }, [fault])

  if (fault) return null
  return (
    <SummarySection
      title={messages.analysis}
      description={messages.analysisDescription}
      icon={<FontIcon name="analysis" size={40} color={Colors.nitrogenPurple500} />}
    >
      <View testID="a1c-estimation-wrapper">
        <View testID="a1c-estimation">
          <SectionHeader
            labelMessage={messages.a1cEstimation}
            accessory={
              <HelpButton
                onPress={() => void navigateToInfoModal({ children: <A1cInfo {...A1C_DEFINITION} /> })}
              />
            }
          />
          {Notice && <Notice />}
          {!Notice && baseline && estimate && <A1cData baseline={baseline} estimate={estimate} />}
        </View>
      </View>
    </SummarySection>
  )
}
