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
 * For a modal with a question or guidance: if the session or the app ends, it opens again after the person's next login.
 * When it is renewed, what it says by then takes the place of what it said before.
 * Guidance about another day closes at the return to the app. A question stays, or it would never be answered.
 */
export const useReopenAfterLogin = (response: ResponseModalTarget, renewedAt?: number) => {
  const [person] = useState(useSelector(selectPersonId))
  const forget = useRef<() => unknown>(undefined)
  const keep = useEffectEvent(() => {
    forget.current = saveUnreadResponse(person, response).discard
  })
  useEffect(() => {
    forget.current?.()
    keep()
  }, [renewedAt])
  useClosedByPerson(() => forget.current?.())
  const close = useCloseScreen()
  const [openedAt] = useState(Date.now)
  useComeback(() => {
    if (response.location !== REFLECTION_MODAL_ID && isOverADayAgo(renewedAt ?? openedAt)) close()
  })
}
