import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { keepResponse } from '../../actions/readings/unreadResponses'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { useClosedInSession } from '../../storage/useClosedInSession'
import { useSelector } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'

/** For a modal with a question or guidance: if the session or the app ends, it opens again after the person's next login. */
export const useKeptResponse = (response: ResponseModalTarget) => {
  const [person] = useState(useSelector(selectPersonId))
  const forget = useRef<() => unknown>(undefined)
  const keep = useEffectEvent(() => {
    forget.current = keepResponse(person, response)
  })
  useEffect(() => keep(), [])
  useClosedInSession(() => forget.current?.())
}
