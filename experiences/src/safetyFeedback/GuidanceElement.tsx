import { namesEmergencyNumber, stressEmergency } from '@zelto/components/content/emergency'
import { GuidanceHeading } from '@zelto/components/content/GuidanceHeading'
import { NumberedList } from '@zelto/components/content/NumberedList'
import { boldText } from '@zelto/components/text/boldText'
import { BodySpaced } from '@zelto/components/text/textFamily'
import { useMessageName } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type BiomarkerReading } from '../biomarkers/BiomarkerHeader'

/** The element that asks the patient for a yes or a no. */
export const QUESTION = 'BooleanQuestion'

interface Paragraph {
  message: MessageDescriptor
  /** Makes the paragraph the heading of what follows. */
  bold: boolean
}

/** An element of a page: a list of readings, a numbered list of suggestions, a paragraph, or the question. */
export type SafetyFeedbackElement = BiomarkerReading[] | MessageDescriptor[] | Paragraph | typeof QUESTION

/** Readings have a `type`. Messages never do: `MessageDescriptor` has no such field. */
export const areReadings = (element: SafetyFeedbackElement): element is BiomarkerReading[] =>
  Array.isArray(element) && element.some(item => 'type' in item)

const Suggestion = ({ message }: { message: MessageDescriptor }) => {
  const text = useMessageName({ message, values: boldText })
  return namesEmergencyNumber(text) ? (
    <BodySpaced>{stressEmergency(text)}</BodySpaced>
  ) : (
    <BodySpaced message={{ ...message, values: boldText }} />
  )
}

const Suggestions = ({ suggestions }: { suggestions: MessageDescriptor[] }) => {
  const rows = suggestions.map((message, index) => ({
    number: index + 1,
    isEmergency: namesEmergencyNumber(message.defaultMessage),
    content: <Suggestion message={message} />,
  }))
  return <NumberedList rows={rows} />
}

/** Shows a list of suggestions or a paragraph. */
export const GuidanceElement = ({ element }: { element: MessageDescriptor[] | Paragraph }) => {
  if (Array.isArray(element)) return <Suggestions suggestions={element} />
  const { message, bold } = element
  return bold ? <GuidanceHeading message={message} /> : <BodySpaced message={message} />
}
