import { useRef, useState } from 'react'
import { checkOffHabit } from '../../../actions/checkOffHabit'
import { useDispatch } from '../../../store/hooks'

interface Options {
  habitId: string
  /** Called once the back end has recorded that the habit is done. */
  onCompleted: (isLastOfDay: boolean) => void
}

/** Returns a function that records whether the patient has done a habit today. `isSending` is true meanwhile. */
export const useCheckOff = ({ habitId, onCompleted }: Options) => {
  const dispatch = useDispatch()
  const [isSending, setSending] = useState(false)
  const previousRequest = useRef<Promise<void>>(undefined)

  const send = async (isDone: boolean) => {
    // The screen with the details may call this while a request is pending. The first response of a day has the id of the day's
    // record, which all later requests have to send. Without it, the back end would add a second record.
    await previousRequest.current
    setSending(true)
    // Never rejects: if the request fails, `isRecorded` is false.
    const { isRecorded, isLastOfDay } = await dispatch(checkOffHabit(habitId, isDone))
    setSending(false)
    if (isRecorded && isDone) onCompleted(isLastOfDay)
  }
  const checkOff = (isDone: boolean) => {
    previousRequest.current = send(isDone)
  }
  return { isSending, checkOff }
}
