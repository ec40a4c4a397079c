import { BasicDropdown } from '@zelto/components/dropdowns/BasicDropdown'
import { Input } from '@zelto/components/forms/Input'
import { LabeledFormElement } from '@zelto/components/forms/LabeledFormElement'
import { DateInput, SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { messages } from '@zelto/translations/messages'
import { parseDate } from '@zelto/utils/dates'
import { SAMPLE_CODES, type TestReadings } from './testRecords'

/** The back end replaces older dates by today, because it takes them for mistakes. */
const MAX_AGE_YEARS = 20

const READING_TYPES = [
  { value: SAMPLE_CODES.ketones, label: messages.ketones },
  { value: SAMPLE_CODES.glucose, label: messages.glucose },
]
/** What the field for the value contains after another type was chosen. */
export const DEFAULT_VALUES: Record<string, string> = {
  [SAMPLE_CODES.ketones]: '2.0',
  [SAMPLE_CODES.glucose]: '150',
}

const dateWarning = (text: string) => {
  const now = new Date()
  const year = parseDate(text, SHOWN_DATE, now).getFullYear()
  const oldestYear = now.getFullYear() - MAX_AGE_YEARS
  if (Number.isNaN(year)) return messages.testBadDate
  return year < oldestYear ? { message: messages.testOldDate, values: { year: oldestYear } } : undefined
}

interface Props {
  entries: TestReadings
  onChange: (changes: Partial<TestReadings>) => void
}

/** The fields for readings that aren't random. Their errors are only warnings: the readings are made all the same. */
export const TestReadingFields = ({ entries: { sampleCode, value, date }, onChange }: Props) => (
  <>
    <LabeledFormElement labelMessage={messages.testReadingType}>
      <BasicDropdown
        title={messages.testReadingType}
        options={READING_TYPES}
        value={sampleCode}
        onSelectOption={code => {
          if (code !== sampleCode) onChange({ sampleCode: String(code), value: DEFAULT_VALUES[code] })
        }}
      />
    </LabeledFormElement>
    <Input
      labelMessage={messages.testReadingValue}
      keyboardType="numeric"
      value={value}
      onChangeText={text => onChange({ value: text })}
      errorMessage={Number.isNaN(parseFloat(value)) ? messages.testBadValue : undefined}
    />
    <DateInput
      labelMessage={messages.testReadingDate}
      value={date}
      onChangeText={text => onChange({ date: text })}
      errorMessage={dateWarning(date)}
    />
  </>
)
