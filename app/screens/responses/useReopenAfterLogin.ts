import { useCloseScreen } from '@zelto/platform/navigation'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { saveUnreadResponse } from '../../actions/readings/unreadResponses'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { REFLECTION_MODAL_ID } from '../../navigation/screenIds'
import { useClosedByPerson } from '../../storage/useClosedByPerson'
import { useSelector } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'
import { useComeback } from '../today/useComeback'

/**
 * For modals with a question or guidance about a reading. `response` describes the modal itself.
 *
 * - If the session or the app ends while the modal is open, it opens again after the person's next login. So `response` is stored until
 *   the person closes the modal.
 * - When `renewedAt` changes, the modal has got new content, which replaces the stored one.
 * - When the person returns to the app after more than a day, guidance closes. A question stays open, because it needs an answer.
 */
export const useReopenAfterLogin = (response: ResponseModalTarget, renewedAt?: number) => {
  const [person] = useState(useSelector(selectPersonId))
  const stored = useRef<ReturnType<typeof saveUnreadResponse>>(undefined)
  const store = useEffectEvent(() => {
    stored.current?.discard()
    stored.current = saveUnreadResponse(person, response)
  })
  useEffect(() => store(), [renewedAt])
  // Isn't called when the app itself removes the modal, as at the end of the session. The response then stays stored.
  useClosedByPerson(() => stored.current?.discard())

  const close = useCloseScreen()
  const [openedAt] = useState(Date.now)
  useComeback(() => {
    const isQuestion = response.location === REFLECTION_MODAL_ID
    if (!isQuestion && isOverADayAgo(renewedAt ?? openedAt)) close()
  })
}
