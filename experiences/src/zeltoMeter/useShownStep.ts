import { useEffect, useRef, useState } from 'react'
import { type StepMap, type ZMStepMapEntry } from './stepMaps'
import { useContentFade } from './useContentFade'

/**
 * Leads the screen from step to step: the ring starts to fill at once, the content fades over, and the status icon appears
 * last. The screen opens with the step "looking", which looks for the meter. A step that isn't in the map changes nothing.
 */
export const useShownStep = (steps: StepMap, stepName: string) => {
  const requestedStep = steps[stepName]
  /** The last requested step that is in the map. */
  const [currentStep, setCurrentStep] = useState(steps.looking)
  if (requestedStep && requestedStep !== currentStep) setCurrentStep(requestedStep)

  /** The step whose texts and buttons are on the screen: the previous one until it has faded out. */
  const [visibleStep, setVisibleStep] = useState(steps.looking)
  const [statusIcon, setStatusIcon] = useState<ZMStepMapEntry['statusIcon']>()
  const { fade, style } = useContentFade()
  /** Where the last fade leads. The first step is visible without one. */
  const fadeTarget = useRef(steps.looking)
  useEffect(() => {
    if (currentStep === fadeTarget.current) return
    fadeTarget.current = currentStep
    fade({
      onHidden: () => setVisibleStep(currentStep),
      onShown: () => setStatusIcon(currentStep.statusIcon),
    })
  }, [currentStep, fade])

  return {
    visibleStep,
    percentDone: currentStep.percentDone,
    statusIcon,
    style,
    /** Whether `visibleStep` is the step of this name. False while the previous one fades out, and for an unknown name. */
    isStepVisible: visibleStep === requestedStep,
  }
}
