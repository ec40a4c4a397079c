import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { saveUnreadResponse } from '../../actions/readings/unreadResponses'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { useClosedByPerson } from '../../storage/useClosedByPerson'
import { useSelector } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'

/**
 * For modals with a question or guidance about a reading. If the session or the app ends while the modal is open, it opens again after
 * the person's next login.
 *
 * `modal` is what opens the modal: its id and its props. It is stored until the person closes the modal, for a day at most. If
 * another reading leads to the same modal, it is stored again, with its new props and for another day.
 */
export const useReopenAfterLogin = (modal: ResponseModalTarget) => {
  // The person from the first render: after a logout the store has none, but the modal may still be open.
  const [person] = useState(useSelector(selectPersonId))
  const stored = useRef<ReturnType<typeof saveUnreadResponse>>(undefined)
  const store = useEffectEvent(() => {
    stored.current?.discard()
    stored.current = saveUnreadResponse(person, modal)
  })
  const content = JSON.stringify(modal)
  useEffect(() => store(), [content])
  // Isn't called when the app itself removes the modal, as at the end of the session. The modal then stays stored.
  useClosedByPerson(() => stored.current?.discard())
}
