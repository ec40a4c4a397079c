import { useEffect, useEffectEvent, useState } from 'react'
import { isStageComplete, isStageInProgress } from './progress'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

/** How long the circle of the finished stage takes to fill. */
export const FINISHED_CIRCLE_FILL_MS = 1000

/** After the next stage was announced, this long passes before the path there turns green. */
const PATH_DELAY_MS = 500

/** The steps of a congratulation, in their order. */
type Step = 'waitForLayout' | 'fillCircle' | 'announce' | 'greenPath'

interface Congratulation {
  /** Tells the congratulations apart. */
  id: number
  /** The index of the stage that was just finished. */
  stageIndex: number
  step: Step
  /** Whether the patient's progress has been loaded again, so that the stage itself is complete. */
  isProgressLoaded: boolean
  isAnnouncementClosed: boolean
}

interface Options {
  stageList: TreatmentJourneyStage[]
  /** Set when a stage was just finished, and reset when the patient's progress has been loaded again. */
  isCongratulating: boolean
  isLaidOut: (stageIndex: number) => boolean
  /** Called once the stage is laid out. */
  scrollTo: (stageIndex: number) => void
}

/**
 * Congratulates the patient on a stage that was just finished: scrolls there, fills its circle, announces the next stage, and turns the
 * path there green. After the last stage, it announces that the journey is complete. A congratulation goes on to its end even if
 * `isCongratulating` is reset meanwhile.
 */
export const useCongratulation = ({ stageList, isCongratulating, isLaidOut, scrollTo }: Options) => {
  const [congratulation, setCongratulation] = useState<Congratulation>()

  const updateCongratulation = (): Congratulation | undefined => {
    if (!congratulation || congratulation.isProgressLoaded) {
      // Before its progress is loaded again, the finished stage still looks as if its last series were open.
      const stageIndex = isCongratulating ? stageList.findIndex(isStageInProgress) : -1
      if (stageIndex < 0) return congratulation
      const id = (congratulation?.id ?? 0) + 1
      return { id, stageIndex, step: 'waitForLayout', isProgressLoaded: false, isAnnouncementClosed: false }
    }
    if (congratulation.step === 'waitForLayout')
      return isLaidOut(congratulation.stageIndex) ? { ...congratulation, step: 'fillCircle' } : congratulation
    return isCongratulating ? congratulation : { ...congratulation, isProgressLoaded: true }
  }
  const updated = updateCongratulation()
  if (updated !== congratulation) setCongratulation(updated)

  const { id, stageIndex = -1, step, isProgressLoaded, isAnnouncementClosed } = congratulation ?? {}
  const change = (changes: Partial<Congratulation>) =>
    setCongratulation(current => current && { ...current, ...changes })

  const scrollToStage = useEffectEvent(() => scrollTo(stageIndex))
  const hasBegun = !!step && step !== 'waitForLayout'
  useEffect(() => {
    if (!hasBegun) return undefined
    scrollToStage()
    const timers = [
      setTimeout(() => change({ step: 'announce' }), FINISHED_CIRCLE_FILL_MS),
      setTimeout(() => change({ step: 'greenPath' }), FINISHED_CIRCLE_FILL_MS + PATH_DELAY_MS),
    ]
    return () => timers.forEach(clearTimeout)
  }, [id, hasBegun])

  const nextStage = congratulation && stageList[stageIndex + 1]
  const isStageAnnounced = step === 'announce' || step === 'greenPath'
  const isLastStageAnnounced = isStageAnnounced && !nextStage
  return {
    /** The stage whose circle is shown full, although its own progress isn't loaded yet. -1 if there is none. */
    finishedStageIndex: isProgressLoaded ? -1 : stageIndex,
    nextStage,
    isPathGreen: step === 'greenPath',
    isNextStageAnnounced: isStageAnnounced && !!nextStage && !isAnnouncementClosed,
    hasConfetti: isLastStageAnnounced && !isAnnouncementClosed,
    closeAnnouncement: () => change({ isAnnouncementClosed: true }),
    isJourneyComplete: isLastStageAnnounced || stageList.every(isStageComplete),
  }
}
