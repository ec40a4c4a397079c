import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useEffect } from 'react'
import { fetchActivityIfNeeded, selectIsHistoryFresh } from '../../../actions/activityActions'
import { READING_LIMITS } from '../../../readings/limits'
import {
  validateKetoneDeltaInRange as isCloseToPrevious,
  validateKetoneInWarningRange as isUnusuallyHigh,
} from '../../../readings/validators'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectMostRecentKetoneActivity } from '../../../store/slices/activity'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'

/**
 * The value of the patient's last ketone reading, from the history. Undefined if the history in the store may lack the last
 * reading: while it is outdated, and while a reading still has to be sent.
 */
const usePreviousKetones = () => {
  const dispatch = useDispatch()
  const previous = useSelector(selectMostRecentKetoneActivity)?.value
  const isHistoryFresh = useSelector(selectIsHistoryFresh)
  const hasUnsentReading = useSelector(selectQueuedBiomarkerReadings).some(
    ({ type }) => type === 'ketone-measurement',
  )
  // Also once the unsent reading has arrived, because the history has it then.
  useEffect(() => void dispatch(fetchActivityIfNeeded()), [dispatch, hasUnsentReading])
  return isHistoryFresh && !hasUnsentReading ? previous : undefined
}

/** Returns the dialog for a value that has to be confirmed, and undefined for any other value. */
const validateKetoneWarning = (ketones: string, previous?: string | number) => {
  const title = messages.confirmKetones
  const isVeryHigh = isUnusuallyHigh(ketones)
  if (isVeryHigh) return { title, message: messages.highKetonesConfirmationWarning, values: READING_LIMITS }

  const isUsual = previous === undefined || isCloseToPrevious(ketones, previous)
  if (isUsual) return undefined
  const isLess = Number(ketones) < Number(previous)
  return {
    title,
    message: messages.abnormalKetonesConfirmationWarning,
    values: {
      ketone_value: ketones,
      previous_ketone_value: previous,
      modifier: intlFormatMessage(isLess ? messages.abnormalKetonesLess : messages.abnormalKetonesGreater),
    },
  }
}

/**
 * The dialog in which the patient has to confirm a ketone value, because it is very high or differs much from the previous one.
 * Undefined for any other value.
 */
export const useKetoneWarning = (ketones: string) => validateKetoneWarning(ketones, usePreviousKetones())
