import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type BiomarkerReading } from '../biomarkers/BiomarkerHeader'
import { type SafetyFeedbackElement, SafetyFeedbackTemplate } from './SafetyFeedbackTemplate'

interface PageProps {
  nextScreen: (answer?: boolean) => void
}

interface ReadingsPageProps extends PageProps {
  /** The readings that the page is about. */
  values: Pick<BiomarkerReading, 'value' | 'occurred_on'>[]
}

const page =
  (...elements: SafetyFeedbackElement[]) =>
  ({ nextScreen }: PageProps) => <SafetyFeedbackTemplate {...{ elements, nextScreen }} />

/** A page that begins with the readings. */
const readingsPage =
  (kind: Pick<BiomarkerReading, 'type' | 'status'>, ...elements: SafetyFeedbackElement[]) =>
  ({ values, nextScreen }: ReadingsPageProps) => (
    <SafetyFeedbackTemplate
      elements={[values.map(reading => ({ ...reading, ...kind })), ...elements]}
      nextScreen={nextScreen}
    />
  )

const text = (message: MessageDescriptor) => ({ message, bold: false })
const boldText = (message: MessageDescriptor) => ({ message, bold: true })

const lowGlucose = { type: 'blood_glucose', status: 'low' }
const highGlucose = { type: 'blood_glucose', status: 'high' }
const highKetones = { type: 'ketone', status: 'high' }

// "DMOC" stands for a diabetes medication of concern, with which low glucose is more dangerous.

export const DMOCLowGlucose = readingsPage(lowGlucose, boldText(messages.dmocUnder70Prompt), [
  messages.dmocUnder70Suggestion1,
  messages.dmocUnder70Suggestion2,
  messages.dmocUnder70Suggestion3,
])

/** Asks for symptoms. The answer decides which of the next three pages follows. */
export const LowGlucoseConcern = readingsPage(lowGlucose, text(messages.lowGlucosePrompt), 'BooleanQuestion')

export const LowGlucoseWithSymptoms = page(boldText(messages.lowBGWithSymptomsPrompt), [
  messages.lowBGWithSymptomsSuggestion1,
  messages.lowBGWithSymptomsSuggestion2,
  messages.lowBGWithSymptomsSuggestion3,
])

export const DMOCLowGlucoseConcernWithoutSymptoms = page(
  text(messages.dmoc70To90NoSymptomsPrompt),
  text(messages.dmoc70To90NoSymptomsSuggestion1),
)

export const NonDMOCLowGlucoseWithoutSymptoms = page(
  text(messages.nonDMOCUnder70NoSymptomsPrompt),
  boldText(messages.whenThisHappens),
  [messages.nonDMOCUnder70NoSymptomsSuggestion1, messages.nonDMOCUnder70NoSymptomsSuggestion2],
)

export const HighGlucoseWarning = readingsPage(
  highGlucose,
  text(messages.bg200To300Prompt),
  boldText(messages.whenThisHappens),
  [messages.bg200To300Suggestion1, messages.bg200To300Suggestion2],
)

/** Glucose so high that it is measured again. */
const veryHighGlucose = (prompt: MessageDescriptor, ...suggestions: MessageDescriptor[]) =>
  readingsPage(
    highGlucose,
    text(prompt),
    boldText(messages.mostRecentGlucose),
    text(messages.retakeBiomarkers),
    boldText(messages.whenThisHappens),
    suggestions,
  )

export const HighGlucoseDanger = veryHighGlucose(
  messages.bg300To400Prompt,
  messages.waterAndMedicationSuggestion,
  messages.bg300To400Suggestion1,
)

export const HighGlucoseEmergency = veryHighGlucose(
  messages.bgOver400Prompt,
  messages.medicationSuggestion,
  messages.bgOver400Suggestion1,
)

export const HighKetones = readingsPage(
  highKetones,
  text(messages.highKetonesDescription),
  boldText(messages.whenThisHappens),
  [messages.highKetonesSuggestion1, messages.highKetonesSuggestion2],
)
