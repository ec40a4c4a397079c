import { Callout } from '@zelto/components/notices/Callout'
import { getTitle } from '@zelto/experiences/biomarkers/biomarkerLooks'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useEachMinute } from '@zelto/ui-kit/hooks/useEachMinute'
import { intlFormatMessage, textLanguage } from '@zelto/utils/messages'
import { throttle } from '@zelto/utils/throttle'
import { formatDistanceToNow } from '@zelto/utils/timeDistances'
import { useIntl } from 'react-intl'
import { fetchBiomarkerActions } from '../../../actions/fetchBiomarkerActions'
import { deleteReading } from '../../../actions/readings/queueReading'
import { StatusError } from '../../../components/pictures/appIcons'
import { BIOMARKERS, kindOfReading } from '../../../readings/biomarkers'
import { type QueuedReading, takenAt } from '../../../readings/QueuedReading'
import { type Dispatch } from '../../../store/actions'
import { invalidateAllHistory } from '../../../store/creators/activity'
import { updateQueuedBiometricReading } from '../../../store/creators/biometrics'
import { useDispatch } from '../../../store/hooks'

/** Describes a reading: "Blood Glucose 96" or "Blood Pressure 120/80". A daily log has no number, only a name. */
const getBiomarkerErrorValue = ({ type, payload }: QueuedReading) => {
  const kind = kindOfReading(type)
  const value = BIOMARKERS[kind].numbers.map(field => payload[field]).join('/')
  return value ? `${intlFormatMessage(getTitle(kind))} ${value}` : intlFormatMessage(messages.failedSymptom)
}

/** Says how long ago the reading was taken. If the phone's clock was set back since, that time may lie in the future. */
const getAgeText = (reading: QueuedReading, language: string) =>
  formatDistanceToNow(Math.min(takenAt(reading), Date.now()), { addSuffix: true, language })

const DOUBLE_PRESS_MS = 500

/**
 * Deletes a reading from the queue. A second call within half a second is ignored: the callout of the next reading moves up to
 * the place of this one, where it would get the second press of a double one.
 */
const deleteOnce = throttle(
  (dispatch: Dispatch, reading: QueuedReading) => {
    dispatch(deleteReading(reading))
    if (!reading.needsAttention) return
    // The back end may have received the reading all the same. It is then in the history, and counts for its action.
    dispatch(invalidateAllHistory())
    void dispatch(fetchBiomarkerActions())
  },
  DOUBLE_PRESS_MS,
  { trailing: false },
)

/** Says that a reading could not be sent. The patient can send it again or delete it. */
export const BiomarkerSaveErrorCallout = ({ reading }: { reading: QueuedReading }) => {
  const dispatch = useDispatch()
  const language = textLanguage(useIntl())
  // The description says how long ago the reading was taken.
  useEachMinute()
  const value = getBiomarkerErrorValue(reading)
  return (
    <Callout
      intent="danger"
      icon={StatusError}
      title={messages.biomarkerSaveError}
      description={`${value} · ${getAgeText(reading, language)}`}
      // Without the time, which changes each minute: screen readers would announce it each time.
      announcement={value}
      primaryActionProps={{
        labelMessage: messages.tryAgain,
        onPress: () => dispatch(updateQueuedBiometricReading({ ...reading, status: 'QUEUED' })),
      }}
      secondaryActionProps={{
        labelMessage: messages.delete,
        onPress: () => deleteOnce(dispatch, reading),
      }}
      style={{ marginTop: Space[4] }}
    />
  )
}
