// Pages with guidance for patients whose glucose is too low or too high, or whose ketones are too high. "DMOC" in a name
// stands for patients who take a diabetes medication of concern, with which low glucose is more dangerous.

import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { GLUCOSE_DIABETIC_THRESHOLD_LOWER, GLUCOSE_HIGH_THRESHOLD } from '@zelto/utils/readingThresholds'
import { type BiomarkerReading } from '../biomarkers/BiomarkerHeader'
import { type SafetyFeedbackElement } from './GuidanceElement'
import { SafetyFeedbackTemplate } from './SafetyFeedbackTemplate'

interface PageProps {
  /** Opens the next page. `answer` is true for yes, and undefined if the page has no question. */
  nextScreen: (answer?: boolean) => void
}

interface ReadingsPageProps extends PageProps {
  /** The readings that the guidance is for. */
  values: Pick<BiomarkerReading, 'value' | 'occurred_on'>[]
}

/** Creates a page that follows a question. It begins with `readings` only if it is shown without the page before. */
const createPage =
  (...elements: SafetyFeedbackElement[]) =>
  ({ readings = [], nextScreen }: PageProps & { readings?: BiomarkerReading[] }) => (
    <SafetyFeedbackTemplate elements={[readings, ...elements]} nextScreen={nextScreen} />
  )

/** Such glucose is neither low nor high, even if there is guidance about it: the programme may call it normal. */
const isUsualGlucose = (type: string, value: number) =>
  type === 'blood_glucose' && value >= GLUCOSE_DIABETIC_THRESHOLD_LOWER && value <= GLUCOSE_HIGH_THRESHOLD

/**
 * Creates a page that begins with the readings. `type` is their biomarker, and `status` says whether they are too low or too high.
 */
const createReadingsPage =
  ({ type, status }: Pick<BiomarkerReading, 'type' | 'status'>, ...elements: SafetyFeedbackElement[]) =>
  ({ values, nextScreen }: ReadingsPageProps) => {
    const readings = values.map(reading => ({
      ...reading,
      type,
      status: isUsualGlucose(type, reading.value) ? undefined : status,
    }))
    return <SafetyFeedbackTemplate elements={[readings, ...elements]} nextScreen={nextScreen} />
  }

const paragraph = (message: MessageDescriptor) => ({ message, bold: false })
const heading = (message: MessageDescriptor) => ({ message, bold: true })

const lowGlucose = { type: 'blood_glucose', status: 'low' } as const
const highGlucose = { type: 'blood_glucose', status: 'high' } as const
const highKetones = { type: 'ketone', status: 'high' } as const

export const DMOCLowGlucose = createReadingsPage(lowGlucose, heading(messages.dmocUnder70Prompt), [
  messages.dmocUnder70Suggestion1,
  messages.dmocUnder70Suggestion2,
  messages.dmocUnder70Suggestion3,
])

/**
 * Asks whether the patient has symptoms. After a yes, `LowGlucoseWithSymptoms` follows, and after a no one of the two pages
 * "without symptoms".
 */
export const LowGlucoseConcern = createReadingsPage(
  lowGlucose,
  paragraph(messages.lowGlucosePrompt),
  'BooleanQuestion',
)

export const LowGlucoseWithSymptoms = createPage(heading(messages.lowBGWithSymptomsPrompt), [
  messages.lowBGWithSymptomsSuggestion1,
  messages.lowBGWithSymptomsSuggestion2,
  messages.lowBGWithSymptomsSuggestion3,
])

export const DMOCLowGlucoseConcernWithoutSymptoms = createPage(
  paragraph(messages.dmoc70To90NoSymptomsPrompt),
  paragraph(messages.dmoc70To90NoSymptomsSuggestion1),
)

export const NonDMOCLowGlucoseWithoutSymptoms = createPage(
  paragraph(messages.nonDMOCUnder70NoSymptomsPrompt),
  heading(messages.whenThisHappens),
  [messages.nonDMOCUnder70NoSymptomsSuggestion1, messages.nonDMOCUnder70NoSymptomsSuggestion2],
)

export const HighGlucoseWarning = createReadingsPage(
  highGlucose,
  paragraph(messages.bg200To300Prompt),
  heading(messages.whenThisHappens),
  [messages.bg200To300Suggestion1, messages.bg200To300Suggestion2],
)

/** Creates a page for glucose that is so high that the patient has to measure it again. */
const createRetakePage = (prompt: MessageDescriptor, ...suggestions: MessageDescriptor[]) =>
  createReadingsPage(
    highGlucose,
    paragraph(prompt),
    heading(messages.mostRecentGlucose),
    paragraph(messages.retakeBiomarkers),
    heading(messages.whenThisHappens),
    suggestions,
  )

export const HighGlucoseDanger = createRetakePage(
  messages.bg300To400Prompt,
  messages.waterAndMedicationSuggestion,
  messages.bg300To400Suggestion1,
)

export const HighGlucoseEmergency = createRetakePage(
  messages.bgOver400Prompt,
  messages.medicationSuggestion,
  messages.bgOver400Suggestion1,
)

/** For ketones with which nobody may wait: the only text says when to call 911. */
export const KetoneEmergency = createReadingsPage(highKetones, paragraph(messages.bgOver400Suggestion1))

export const HighKetones = createReadingsPage(
  highKetones,
  paragraph(messages.highKetonesDescription),
  heading(messages.whenThisHappens),
  [messages.highKetonesSuggestion1, messages.highKetonesSuggestion2],
)
