import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { type InsightAction } from '@zelto/wire/insights'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { queryInsights } from '../../../actions/insightActions'
import { useSelector } from '../../../store/hooks'
import { selectZeltoId } from '../../../store/slices/user'
import { type SectionProps, useSectionLoad } from '../useSectionLoad'

interface Options extends Pick<SectionProps, 'doneLoading'> {
  /** Returned instead of an insight from the back end. Read only on mount. */
  givenInsight: InsightAction | undefined
  /** The time of the last refresh of the page. */
  lastRefreshedAt: number | undefined
  /** Called once, with the insight that is going to be shown. */
  onFound: (insight: InsightAction) => void
}

/** Loads the first of the patient's insights for Today, and returns it. */
export const useInsight = ({ givenInsight, lastRefreshedAt, onFound, doneLoading }: Options) => {
  const { gqlClient } = useContext(ZeltoContextComponents)
  const zeltoId = useSelector(selectZeltoId)
  const [insight, setInsight] = useState<InsightAction>()

  const findInsight = async () => {
    if (givenInsight) return givenInsight
    // Never the case on Today, which opens only after the patient's profile has loaded.
    if (!gqlClient || !zeltoId) return undefined
    const { data } = await queryInsights(gqlClient, zeltoId)
    return data?.actions?.insightsActions?.[0]
  }
  const load = async () => {
    const found = await findInsight()
    if (!found) return
    setInsight(found)
    onFound(found)
  }
  // A refresh of the page must not replace the insight that the patient may be reading. So the `loadKey` never changes, and a refresh
  // only repeats a load that has failed.
  const { hasFailed, tryAgain } = useSectionLoad({ load, loadKey: 'once', doneLoading })
  const retryAfterFailure = useEffectEvent(() => {
    if (hasFailed) tryAgain()
  })
  useEffect(() => retryAfterFailure(), [lastRefreshedAt])
  return insight
}
