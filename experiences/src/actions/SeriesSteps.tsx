import { type SharedValues } from '@zelto/components/context/clients'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { type ActionCardProps } from './ActionCardProps'
import { logActionCardViewed } from './actionEvents'
import { StepSlider } from './StepSlider'

/** The first step counts as viewed after this time, each later one as soon as it has slid in. */
const FIRST_VIEW_MS = 10_000

interface Props {
  actions: ActionCardProps[]
  /** The index of the step to show. By default the first one that isn't complete, or else the last one. */
  currentStep?: number
  /** Replaces the shared clients of the surrounding context. */
  context?: Partial<SharedValues>
  isBusy?: boolean
  isFirst?: boolean
}

const findFirstOpenStep = (actions: ActionCardProps[]) => {
  const index = actions.findIndex(({ isComplete }) => !isComplete)
  return index < 0 ? actions.length - 1 : index
}

/** The current step of a series. Logs once for each step that it was viewed. */
export const SeriesSteps = ({ actions, currentStep, context, isBusy, isFirst }: Props) => {
  const sharedValues = useContext(ZeltoContextComponents)
  const shownStep = currentStep ?? findFirstOpenStep(actions)

  const viewedIds = useRef(new Set<string>())
  const logView = (action: ActionCardProps) => {
    if (viewedIds.current.has(action.id)) return
    viewedIds.current.add(action.id)
    logActionCardViewed((context ?? sharedValues).analyticsClient, action)
  }

  // A patient who completes the first step before the time is over has seen it, too. So this stays the step that was shown
  // first, even if the card shows another one by then.
  const [firstAction] = useState(actions[shownStep]!)
  const logFirstView = useEffectEvent(() => logView(firstAction))
  useEffect(() => {
    const timer = setTimeout(logFirstView, FIRST_VIEW_MS)
    return () => clearTimeout(timer)
  }, [])

  return (
    <StepSlider
      actions={actions}
      currentStep={shownStep}
      onStepShown={() => logView(actions[shownStep]!)}
      {...{ isBusy, isFirst }}
    />
  )
}
