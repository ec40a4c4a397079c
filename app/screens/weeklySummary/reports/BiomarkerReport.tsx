/*
 * Puts glucose, ketones and weight, in this order, into one titled section. The same component
 * draws all three, and what differs between them comes from the `WeekReport` passed along with
 * each summary.
 */
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { messages } from '@zelto/translations/messages'
import { type WeeklyBiomarkerSummary } from '../../../store/weeklySummaryAnswer'
import { SummarySection } from '../SummarySection'
import { BiomarkerWeek } from './BiomarkerWeek'
import { GLUCOSE_REPORT, KETONE_REPORT, WEIGHT_REPORT } from './weekReports'

/**
 * Null leaves out no biomarker: `BiomarkerWeek` still draws its heading and a message about the
 * absent data.
 */
type Props = Record<'glucose' | 'ketones' | 'weight', WeeklyBiomarkerSummary | null>

/** What the patient has measured in the last week. */
export const BiomarkerReport = ({ glucose, ketones, weight }: Props) => (
  <SummarySection
    title={messages.biomarkerReport}
    description={messages.biomarkerReportDescription}
    icon={<FontIcon name="report" size={40} color={Colors.phosphorousOrange500} />}
  >
    <BiomarkerWeek report={GLUCOSE_REPORT} summary={glucose} />
    <BiomarkerWeek report={KETONE_REPORT} summary={ketones} />
    <BiomarkerWeek report={WEIGHT_REPORT} summary={weight} />
  </SummarySection>
)
