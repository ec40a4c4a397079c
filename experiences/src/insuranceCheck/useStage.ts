/*
 * Holds the check's progress, which moves on when a new `answers` list is judged or when a screen
 * calls one of the returned functions.
 */
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useState } from 'react'
import { atStart, judgeAnswers, type Progress, type Rules } from './judgeAnswers'
import { type Stage } from './Stage'
import { type useRecords } from './useRecords'

/** The stage of the check. Each new list of the insurer's answers may lead to another one. */
export const useStage = (rules: Rules, { user, coverage, answers }: ReturnType<typeof useRecords>) => {
  const [progress, setProgress] = useState(atStart)
  const [judged, setJudged] = useState<typeof answers>()
  // Lists are compared by identity, so a reloaded list with equal contents is judged again.
  // Setting state during render makes React render again before the children see the old stage,
  // and `judged` keeps that from looping.
  if (answers && answers !== judged) {
    setJudged(answers)
    setProgress(judgeAnswers(progress, answers, rules, user, coverage))
  }
  // Merges into the newest progress, so two calls before the next render both take effect.
  const change = (changes: Partial<Progress>) => setProgress(before => ({ ...before, ...changes }))
  return {
    ...progress,
    latestStage: useLatest(progress.stage),
    setStage: (stage: Stage) => change({ stage }),
    endCorrections: () => change({ hasCorrected: true }),
  }
}
