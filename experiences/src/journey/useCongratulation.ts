import { useEffect, useEffectEvent, useState } from 'react'
import { isStageComplete, isStageInProgress } from './progress'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

const FILL_MS = 1000
const GREEN_MS = FILL_MS + 500

interface Congratulation {
  stageList: TreatmentJourneyStage[]
  isCongratulating: boolean
  /** Whether the stage with this index can be scrolled to. */
  isLaidOut: (stage: number) => boolean
  scrollTo: (stage: number) => void
}

const NONE = -1

/**
 * Scrolls to the stage that was just finished, and while its circle fills waits to announce the next one and to make
 * the path there green. After the last stage the journey is complete. This happens once each time that
 * `isCongratulating` is set, also when it is reset at once: by then the progress has been loaded again.
 */
export const useCongratulation = ({ stageList, isCongratulating, isLaidOut, scrollTo }: Congratulation) => {
  const [finished, setFinished] = useState(NONE)
  const [hasBegun, setBegun] = useState(false)
  const [run, setRun] = useState<{ finished: number; nextStage?: TreatmentJourneyStage }>()
  const [isNextStageAnnounced, setNextStageAnnounced] = useState(false)
  const [isPathGreen, setPathGreen] = useState(false)
  const [hasConfetti, setConfetti] = useState(false)
  const [isLastStageFinished, setLastStageFinished] = useState(false)

  // The stage in progress is the one that was just finished, until its progress has been loaded again.
  const inProgress = isCongratulating && finished === NONE ? stageList.findIndex(isStageInProgress) : NONE
  if (inProgress !== NONE) setFinished(inProgress)
  if (!hasBegun && isLaidOut(finished)) {
    setBegun(true)
    setPathGreen(false)
    setRun({ finished, nextStage: stageList[finished + 1] })
  }
  if (hasBegun && !isCongratulating) {
    setBegun(false)
    setFinished(NONE)
  }

  const scroll = useEffectEvent(scrollTo)
  useEffect(() => {
    if (!run) return
    scroll(run.finished)
    const announce = () => {
      if (run.nextStage) return setNextStageAnnounced(true)
      setConfetti(true)
      setLastStageFinished(true)
    }
    const timers = [setTimeout(announce, FILL_MS), setTimeout(() => setPathGreen(true), GREEN_MS)]
    return () => timers.forEach(clearTimeout)
  }, [run])

  return {
    /** The index of the stage that was just finished. */
    finished,
    nextStage: run?.nextStage,
    isNextStageAnnounced,
    closeNextStage: () => setNextStageAnnounced(false),
    isPathGreen,
    hasConfetti,
    endConfetti: () => setConfetti(false),
    isJourneyComplete: isLastStageFinished || stageList.every(isStageComplete),
  }
}
