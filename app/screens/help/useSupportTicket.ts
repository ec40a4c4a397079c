import { useEffect, useEffectEvent, useState } from 'react'
import { getPendingSubmission, submitTicket, type Ticket, TICKET_DRAFT } from '../../actions/submitTicket'
import { useDraft } from '../../storage/useDraft'
import { useDispatch } from '../../store/hooks'

const EMPTY_TICKET: Ticket = { subject: '', description: '', attachments: [] }

/**
 * The ticket that the person is writing, and the functions of its form. It is a draft until it is sent: when the form is closed
 * and opened again, it has the same content, and still shows whether the ticket is being sent.
 */
export const useSupportTicket = () => {
  const dispatch = useDispatch()
  const { draft, saveDraft } = useDraft<Ticket>(TICKET_DRAFT)
  const [ticket, setTicket] = useState(draft ?? EMPTY_TICKET)
  useEffect(() => saveDraft(ticket), [saveDraft, ticket])

  /** The submission of this draft, if the form was closed before the response and is open again now. */
  const [earlierSubmission] = useState(() => draft && getPendingSubmission(draft))
  const [isSubmitting, setSubmitting] = useState(!!earlierSubmission)

  const waitForResult = (submission: Promise<boolean>) =>
    void submission.then(isSubmitted => {
      // Empties the form, unless the person has changed the ticket since it was sent. Each change creates another object.
      if (isSubmitted) setTicket(current => (current === ticket ? EMPTY_TICKET : current))
      setSubmitting(false)
    })
  const waitForEarlierResult = useEffectEvent(() => {
    if (earlierSubmission) waitForResult(earlierSubmission)
  })
  useEffect(() => waitForEarlierResult(), [])

  return {
    ticket,
    /** Changes some fields. Takes a function, because a picture may be added long after the last rendering. */
    changeTicket: (change: (current: Ticket) => Partial<Ticket>) =>
      setTicket(current => ({ ...current, ...change(current) })),
    isSubmitting,
    submit: () => {
      setSubmitting(true)
      waitForResult(dispatch(submitTicket(ticket)))
    },
  }
}
