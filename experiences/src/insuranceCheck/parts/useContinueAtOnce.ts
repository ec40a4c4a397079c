import { useEffect, useEffectEvent, useRef } from 'react'
import { type LastStage } from '../checkState'
import { IN_HEALTH_HISTORY } from '../places'
import { useIsV1 } from '../useIsV1'
import { type ResultProps } from './Result'

/**
 * Opens the website's next page as soon as a result appears, without a press of its button. This happens only within the
 * health history: in V1 of the check for each result, in V2 only for `stillChecking`, which has nothing new to read.
 */
export const useContinueAtOnce = (result: LastStage, { place, onContinue }: ResultProps) => {
  const needsNoPress = useIsV1() || result === 'stillChecking'
  const continuesAtOnce = place === IN_HEALTH_HISTORY && needsNoPress
  const hasContinued = useRef(false)
  const continueOnce = useEffectEvent(() => {
    // React's strict mode runs the effect twice.
    if (!continuesAtOnce || hasContinued.current) return
    hasContinued.current = true
    onContinue?.()
  })
  useEffect(() => continueOnce(), [])
}
