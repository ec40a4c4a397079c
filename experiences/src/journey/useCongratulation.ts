import { useEffect, useEffectEvent, useState } from 'react'
import { isStageComplete } from './progress'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

const FILL_MS = 1000
const GREEN_MS = FILL_MS + 500

interface Congratulation {
  stageList: TreatmentJourneyStage[]
  isCongratulating: boolean
  /** The index of the stage that was just finished, once it can be scrolled to. */
  finished?: number
  scrollToFinished: () => void
}

/**
 * Scrolls to the stage that was just finished, and while its circle fills waits to announce the next one and to make
 * the path there green. After the last stage the journey is complete. This happens once each time that
 * `isCongratulating` is set, and goes on when it is reset: by then the progress has been loaded again.
 */
export const useCongratulation = ({
  stageList,
  isCongratulating,
  finished,
  scrollToFinished,
}: Congratulation) => {
  const [hasBegun, setBegun] = useState(false)
  const [run, setRun] = useState<{ nextStage?: TreatmentJourneyStage }>()
  const [isNextStageAnnounced, setNextStageAnnounced] = useState(false)
  const [isPathGreen, setPathGreen] = useState(false)
  const [hasConfetti, setConfetti] = useState(false)
  const [isLastStageFinished, setLastStageFinished] = useState(false)

  if (!hasBegun && finished !== undefined) {
    setBegun(true)
    setPathGreen(false)
    setRun({ nextStage: stageList[finished + 1] })
  }
  if (hasBegun && !isCongratulating) setBegun(false)

  const scroll = useEffectEvent(scrollToFinished)
  useEffect(() => {
    if (!run) return
    scroll()
    const announce = () => {
      if (run.nextStage) return setNextStageAnnounced(true)
      setConfetti(true)
      setLastStageFinished(true)
    }
    const timers = [setTimeout(announce, FILL_MS), setTimeout(() => setPathGreen(true), GREEN_MS)]
    return () => timers.forEach(clearTimeout)
  }, [run])

  return {
    nextStage: run?.nextStage,
    isNextStageAnnounced,
    closeNextStage: () => setNextStageAnnounced(false),
    isPathGreen,
    hasConfetti,
    endConfetti: () => setConfetti(false),
    isJourneyComplete: isLastStageFinished || stageList.every(isStageComplete),
  }
}
