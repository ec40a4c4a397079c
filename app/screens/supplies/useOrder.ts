import { useIsVisible } from '@zelto/platform/navigation'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { isLongPast } from '@zelto/utils/isLongPast'
import { useEffect, useState } from 'react'
import { draftOf, keepDraft } from '../../storage/drafts'
import { useSelector } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'

interface Typed {
  /** What the form started with. */
  start: string
  values: object
  changedAt: number
}

/**
 * For the form of an order. Keeps what was typed until it is ordered, for a day at most. Whoever closes the form on a slow
 * line and opens it again learns how the order went, and doesn't place a second one.
 */
export const useOrder = (name: string) => {
  const [person] = useState(useSelector(selectPersonId))
  const typedName = `${name} typed`

  /** Until somebody has seen how it went, the order is kept. Meanwhile another tab may be open. */
  const [ended, setEnded] = useState<Promise<void>>()
  const isVisible = useIsVisible()
  useEffect(() => {
    if (isVisible && ended && draftOf(person, name) === ended) keepDraft(person, name, undefined)
  }, [isVisible, ended, person, name])
  const follow = (order: Promise<void>) => order.finally(() => setEnded(order))
  const [earlier] = useState(() => draftOf<Promise<void>>(person, name))
  const { data, isLoading, hasFailed } = useLoad(async () => {
    if (earlier) await follow(earlier)
    return { isOrdered: !!earlier }
  })

  return {
    isWaiting: !!earlier && isLoading,
    isOrdered: !!data?.isOrdered,
    hasFailed,
    place: (send: () => Promise<void>) => {
      const order = send().then(() => keepDraft(person, typedName, undefined))
      keepDraft(person, name, order)
      return follow(order)
    },
    /** For a form that starts with these data. With others, such as a new address, it begins anew. */
    typing: (data: unknown) => {
      const start = JSON.stringify(data)
      const typed = draftOf<Typed>(person, typedName)
      return {
        draft: typed && typed.start === start && !isLongPast(typed.changedAt) ? typed.values : undefined,
        onChange: (values: object) =>
          keepDraft(person, typedName, { start, values, changedAt: Date.now() } satisfies Typed),
      }
    },
  }
}
