import { useEffect, useRef, useState } from 'react'
import { type StepMap, type ZMStepMapEntry } from './stepMaps'
import { useContentFade } from './useContentFade'

/** Leads from step to step: the ring moves at once, the content fades over, and the icon comes last. */
export const useShownStep = (steps: StepMap, step: string) => {
  const latest = useRef(steps.looking)
  const [percentDone, setPercentDone] = useState(steps.looking.percentDone)
  const [shown, setShown] = useState(steps.looking)
  const [statusIcon, setStatusIcon] = useState<ZMStepMapEntry['statusIcon']>()
  const { fade, style } = useContentFade()
  const entry = steps[step]
  useEffect(() => {
    if (!entry || entry === latest.current) return
    latest.current = entry
    setPercentDone(entry.percentDone)
    fade(
      () => setShown(entry),
      () => setStatusIcon(entry.statusIcon),
    )
  }, [entry, fade])
  return { shown, percentDone, statusIcon, style, isArrived: shown === entry }
}
