import { useEffect, useEffectEvent, useState } from 'react'
import { isStageComplete, isStageInProgress } from './progress'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

/** How long the circle of the finished stage takes to fill. */
export const FINISHED_CIRCLE_FILL_MS = 1000

/** After the next stage was announced, this long passes before the path there turns green. */
const PATH_DELAY_MS = 500

/** What the patient is told about a finished stage: which stage follows, or that it was the last one. */
export type Announcement = 'nextStage' | 'journeyComplete'

interface Congratulation {
  /** The index of the stage that was just finished. */
  stageIndex: number
  /** What has happened so far. The steps follow each other in this order. */
  step: 'fillCircle' | 'announce' | 'greenPath'
  isAnnouncementClosed: boolean
  /** Tells two congratulations on the same stage apart. */
  id: number
}

const NO_CONGRATULATION: Congratulation = {
  stageIndex: -1,
  step: 'fillCircle',
  isAnnouncementClosed: false,
  id: 0,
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
  const { stageIndex, step, isAnnouncementClosed, id } = congratulation
  const change = (changes: Partial<Congratulation>) =>
    setCongratulation(current => ({ ...current, ...changes }))

  // `isCongratulating` brings one congratulation each time it is set, however long it stays set. The state changes during
  // rendering, not in an effect, so that the finished stage is never drawn as incomplete before.
  const [hasResponded, setResponded] = useState(false)
  if (!isCongratulating && hasResponded) setResponded(false)
  if (isCongratulating && !hasResponded) {
    // Until the progress is loaded again, the last series of the finished stage still looks open, so the stage is in progress.
    // Stages with only one series never are, and get no congratulation.
    const finishedIndex = stageList.findIndex(isStageInProgress)
    if (finishedIndex >= 0) {
      setResponded(true)
      setCongratulation({ ...NO_CONGRATULATION, stageIndex: finishedIndex, id: id + 1 })
    }
  }

  const hasBegun = isLaidOut(stageIndex)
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
  const announcement: Announcement = nextStage ? 'nextStage' : 'journeyComplete'
  const isAnnounced = step !== 'fillCircle'
  // As soon as the patient's progress has been loaded again, `stageList` itself says that the stage is complete.
  const finishedStageIndex = hasResponded ? stageIndex : undefined
  return {
    /** The stage to show as complete, although `stageList` doesn't say so yet. */
    finishedStageIndex,
    /** The stage after which the path is green, although `stageList` doesn't say so yet. */
    greenStageIndex: step === 'greenPath' ? finishedStageIndex : undefined,
    /** The stage after the finished one, for the text of the announcement. */
    nextStage,
    /** What to announce now, until `closeAnnouncement` is called. */
    openAnnouncement: isAnnounced && !isAnnouncementClosed ? announcement : undefined,
    closeAnnouncement: () => change({ isAnnouncementClosed: true }),
    isJourneyComplete: (isAnnounced && !nextStage) || stageList.every(isStageComplete),
  }
}
