import { captureException } from '@zelto/platform/crashReporter'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { type NormalizedCoverage } from '@zelto/wire/eligibility'
import { type ContextType, useContext, useEffect, useEffectEvent, useState } from 'react'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'
import { type DynamicFormProps, type Submission } from '../dynamicForm/DynamicForm'
import { poll } from '../insurance/poll'
import { type Answers, loadCoverage, loadResponse, sendPhotos } from './coverageRequests'
import {
  afterBack,
  afterFailure,
  afterPause,
  afterPhotos,
  afterResponse,
  afterSave,
  afterSubmit,
  afterTimeout,
  LAST_PAGES,
  start,
} from './eligibilityFlow'
import { inCoverageTurn, useSave } from './useSave'

/** How long the page for the wait is shown if nobody is asked. */
const PAUSE_MS = 1000
/** The insurer is asked six times. */
const POLL = { delayMs: 1000, intervalMs: 5000, timeoutMs: 30_000 }

export interface EligibilityProps extends Pick<DynamicFormProps, 'draft' | 'onChange'> {
  /** The URL environment, by which the content ids of actions are chosen. */
  env?: string
  /** Whether it looks as on phones. */
  isMobile?: boolean
  /** Scrolls up. Only browsers do so by themselves if a page has to be seen from its top. */
  showTop?: () => void
  /** Called when the person is done, or skips it. */
  onContinue: () => Promise<unknown>
}

type Applicant = Pick<ContextType<typeof RoviviHistoryContext>, 'opsTasks' | 'earlyQualification'>

/**
 * Whether the applicant has come through an employer or a health plan. Others come by themselves, or were referred by somebody
 * outside the programme. Their insurer isn't asked.
 */
const hasSponsor = ({ opsTasks, earlyQualification }: Applicant) =>
  opsTasks?.deployment?.deploymentKey !== DTP_DEPLOYMENT_KEY &&
  !earlyQualification?.referralChannelOptOther?.startsWith('ext_')

/** Takes the person through the pages of the insurance step: saves what they enter, and asks the insurer. */
export const useEligibility = ({ env, showTop = noop, onContinue }: EligibilityProps) => {
  const context = useLatest(useContext(RoviviHistoryContext))
  const requests = useRequestContext()
  const { epGet } = requests
  const { endInsurance } = useStepEnds(env)
  const save = useSave()
  const isUnmounted = useIsUnmounted()
  const [flow, setFlow] = useState(start)
  const { page, activity, coverage, response } = flow

  // Each save gives another coverage, so the insurer is asked anew.
  const asked = activity === 'question' ? coverage : undefined
  const ask = useEffectEvent((about: NormalizedCoverage) => loadResponse(epGet, about))
  useEffect(() => {
    if (!asked) return undefined
    return poll({
      ask: () => ask(asked),
      onResponse: given => setFlow(before => afterResponse(before, given)),
      onTimeout: () => setFlow(afterTimeout),
      ...POLL,
    })
  }, [asked])

  const isPausing = activity === 'pause'
  useEffect(() => {
    if (!isPausing) return undefined
    const timer = setTimeout(() => setFlow(afterPause), PAUSE_MS)
    return () => clearTimeout(timer)
  }, [isPausing])

  /** Leaves the step. Its button shows a spinner as long as that takes. If it fails, the button can be pressed again. */
  const leave = async (goOn: () => Promise<unknown>) => {
    setFlow(before => ({ ...before, activity: 'leaving' }))
    try {
      await goOn()
    } finally {
      // Unless a form was saved meanwhile, and the insurer is being asked.
      setFlow(before => (before.activity === 'leaving' ? { ...before, activity: 'none' } : before))
    }
  }

  const submitForm = async (submission: Submission) => {
    const saved = await save({
      submission,
      hasPerson: page !== 'firstTry',
      response,
      onSend: () => setFlow(afterSubmit),
    })
    if (saved === 'changedElsewhere') {
      showTop()
      return false
    }
    // Not before: the card of this step is the way back to what couldn't be saved.
    void endInsurance()
    const isInsurerAsked = hasSponsor(context.current)
    setFlow(before => afterSave(before, { form: page, coverage: saved, isInsurerAsked }))
    return true
  }

  const submitPhotos = async (answers: Answers) => {
    await sendPhotos(requests, answers, coverage?.coverageId)
    setFlow(afterPhotos)
    return true
  }

  return {
    flow,
    /** Has to be called before the form is shown, which begins with the coverage. */
    loadCoverage: async () => {
      const stored = await inCoverageTurn(() => loadCoverage(epGet))
      setFlow(before => ({ ...before, coverage: stored }))
    },
    /** Gives false if the portal doesn't have the answers. The form keeps them then. */
    submit: async (answers: Answers, _isLastPage: boolean, submission: Submission) => {
      if (LAST_PAGES.includes(page)) return leave(onContinue)
      if (page === 'refused') {
        // This page saves nothing. What an earlier form couldn't save has to stay in the form.
        setFlow(afterSubmit)
        return false
      }
      try {
        return await (page === 'photos' ? submitPhotos(answers) : submitForm(submission))
      } catch (error) {
        captureException(error)
        setFlow(before => afterFailure(before, page))
        return false
      }
    },
    goBack: () => setFlow(afterBack),
    /** For the button "Skip". The page for the wait has no buttons. */
    skip: () =>
      leave(async () => {
        // Not after `onContinue`: a website may load another page then, and the next steps would not become cards.
        await endInsurance()
        if (!isUnmounted()) await onContinue()
      }),
  }
}
