import { useEffect, useEffectEvent, useState } from 'react'
import { isStageComplete, isStageInProgress } from './progress'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

/** How long the circle of the finished stage takes to fill. */
export const FINISHED_CIRCLE_FILL_MS = 1000

/** After the next stage was announced, this long passes before the path there turns green. */
const PATH_DELAY_MS = 500

interface Congratulation {
  /** Tells the congratulations apart. */
  id: number
  /** The index of the stage that was just finished. */
  stageIndex: number
  step: 'fillCircle' | 'announce' | 'greenPath'
  isAnnouncementClosed: boolean
  /** Whether the patient's progress has been loaded again, so that the stage itself is complete. */
  isProgressLoaded: boolean
}

const NO_CONGRATULATION: Congratulation = {
  id: 0,
  stageIndex: -1,
  step: 'fillCircle',
  isAnnouncementClosed: false,
  isProgressLoaded: true,
}

interface Options {
  stageList: TreatmentJourneyStage[]
  /** Set when a stage was just finished, and reset when the patient's progress has been loaded again. */
  isCongratulating: boolean
  isLaidOut: (stageIndex: number) => boolean
  /** Called when the congratulation begins, which is as soon as the stage is laid out. */
  scrollTo: (stageIndex: number) => void
}

/**
 * Congratulates the patient on a stage of several series that was just finished: scrolls there, fills its circle, announces
 * the next stage, and turns the path there green. After the last stage, it announces that the journey is complete. A
 * congratulation goes on to its end even if `isCongratulating` is reset meanwhile.
 */
export const useCongratulation = ({ stageList, isCongratulating, isLaidOut, scrollTo }: Options) => {
  const [congratulation, setCongratulation] = useState(NO_CONGRATULATION)
  const { id, stageIndex, step, isAnnouncementClosed, isProgressLoaded } = congratulation
  const change = (changes: Partial<Congratulation>) =>
    setCongratulation(current => ({ ...current, ...changes }))

  if (isCongratulating && isProgressLoaded) {
    // Before its progress is loaded again, the finished stage still looks as if its last series were open. So a stage with
    // only one series isn't in progress, and finishing it brings no congratulation.
    const finishedIndex = stageList.findIndex(isStageInProgress)
    if (finishedIndex >= 0)
      setCongratulation({
        ...NO_CONGRATULATION,
        id: id + 1,
        stageIndex: finishedIndex,
        isProgressLoaded: false,
      })
  }
  const hasBegun = isLaidOut(stageIndex)
  if (!isCongratulating && !isProgressLoaded && hasBegun) change({ isProgressLoaded: true })

  const scrollToStage = useEffectEvent(() => scrollTo(stageIndex))
  useEffect(() => {
    if (!hasBegun) return undefined
    scrollToStage()
    const timers = [
      setTimeout(() => change({ step: 'announce' }), FINISHED_CIRCLE_FILL_MS),
      setTimeout(() => change({ step: 'greenPath' }), FINISHED_CIRCLE_FILL_MS + PATH_DELAY_MS),
    ]
    return () => timers.forEach(clearTimeout)
  }, [id, hasBegun])

  const nextStage = stageList[stageIndex + 1]
  const isAnnounced = step !== 'fillCircle'
  const isLastStageAnnounced = isAnnounced && !nextStage
  return {
    /** The stage to show as complete, although its own progress isn't loaded yet. -1 if there is none. */
    finishedStageIndex: isProgressLoaded ? -1 : stageIndex,
    nextStage,
    isPathGreen: step === 'greenPath',
    isNextStageAnnounced: isAnnounced && !!nextStage && !isAnnouncementClosed,
    hasConfetti: isLastStageAnnounced && !isAnnouncementClosed,
    closeAnnouncement: () => change({ isAnnouncementClosed: true }),
    isJourneyComplete: isLastStageAnnounced || stageList.every(isStageComplete),
  }
}
