import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { DATE_TIME_FORMAT } from '@zelto/utils/dateFormats'
import { memo } from 'react'
import { View } from 'react-native'
import FormLabel from '../text/FormLabel'
import ReadingDateInput from './ReadingDateInput'

interface Props {
  value: Date
  onSelectDate: (date: Date) => void
}

/** The time of a reading, which is never later than now. */
const MeasurementTimeInput = ({ value, onSelectDate }: Props) => (
  <View>
    <FormLabel message={messages.timeOfMeasurementLabel} />
    <ReadingDateInput
      {...{ value, onSelectDate }}
      mode="datetime"
      format={DATE_TIME_FORMAT}
      maximumDate="now"
      title={useMessageText(messages.timeOfMeasurementLabel)}
    />
  </View>
)

// Memoized, so that typing the value of the reading doesn't render the time again.
export default memo(MeasurementTimeInput)
