import { useEffect, useRef, useState } from 'react'
import { type StepMap, type ZMStepMapEntry } from './stepMaps'
import { useContentFade } from './useContentFade'

/**
 * Leads the screen from step to step: the ring starts to fill at once, the content fades over, and the status icon appears
 * last. The screen opens with the step "looking", which looks for the meter. A step that isn't in the map changes nothing.
 */
export const useShownStep = (steps: StepMap, stepName: string) => {
  /**
   * The latest step that is in the map. The ring already shows it, while the content of the previous one may still fade out.
   */
  const [latestStep, setLatestStep] = useState(steps.looking)
  const step = steps[stepName]
  if (step && step !== latestStep) setLatestStep(step)

  /** The step whose content is on the screen. */
  const [shown, setShown] = useState(steps.looking)
  const [statusIcon, setStatusIcon] = useState<ZMStepMapEntry['statusIcon']>()
  const { fade, style } = useContentFade()
  const fadeTarget = useRef(steps.looking)
  useEffect(() => {
    if (latestStep === fadeTarget.current) return
    fadeTarget.current = latestStep
    fade({
      onHidden: () => setShown(latestStep),
      onShown: () => setStatusIcon(latestStep.statusIcon),
    })
  }, [latestStep, fade])

  return {
    shown,
    percentDone: latestStep.percentDone,
    statusIcon,
    style,
    isStepShown: shown === step,
  }
}
