import { captureException } from '@zelto/platform/crashReporter'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { trimTexts } from '@zelto/utils/texts'
import { type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { useContext, useEffect, useRef, useState } from 'react'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import { loadStatuses } from '../contexts/loadStatuses'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'
import { type DynamicFormProps, type Submission } from '../dynamicForm/DynamicForm'
import { inHistoryTurn } from '../roviviHistory/inHistoryTurn'
import { advance, isEligible, judge, start, stepFor } from './eligibilityFlow'
import { type Answers, updateUserReq } from './eligibilityRequests'
import { startingAnswers } from './startingAnswers'
import { inCoverageTurn, type useCoverage } from './useCoverage'
import { waitForAnswer } from './waitForAnswer'

/** How long the page for the wait is shown if nothing is asked. */
const PASSING_MS = 1000
/** Who was referred by somebody outside the programme. */
const EXTERNAL_REFERRAL = 'ext_'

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

/** Takes the person through the pages, and sends what they enter. */
export const useEligibility = (
  { env, showTop = noop, onContinue }: EligibilityProps,
  {
    load: loadCoverage,
    save: saveCoverage,
    sendPhotos,
    loadAnswer,
  }: Omit<ReturnType<typeof useCoverage>, 'coverage'>,
) => {
  const context = useContext(RoviviHistoryContext)
  const latest = useLatest(context)
  const { epGet, epPatch } = useRequestContext()
  const { endInsurance } = useStepEnds(env)
  const [flow, setFlow] = useState(start)
  const [answer, setAnswer] = useState<NormalizedEligibilityResponse>()
  const [isLeaving, setLeaving] = useState(false)
  const acceptedConsent = useRef<unknown>(undefined)
  const storedHistory = useRef<RoviviHistoryTask>(undefined)
  const isUnmounted = useIsUnmounted()

  /** Ends what runs while the page for the wait is shown. */
  const endWait = useRef(noop as () => void)
  useEffect(() => () => endWait.current(), [])

  const tell = (event: Parameters<typeof advance>[1]) => setFlow(held => advance(held, event))

  const check = () => {
    setAnswer(undefined)
    tell('check')
    endWait.current = waitForAnswer({
      ask: loadAnswer,
      onAnswer: given => {
        setAnswer(given)
        setFlow(held => advance(held, judge(held, given)))
      },
      onTimeOut: () => tell('noAnswer'),
    })
  }

  const sendings = {
    coverage: saveCoverage,
    // Goes out once, and again only if it wasn't accepted.
    consent: async ({ acceptAssignmentOfBenefitConsent: given }: Answers) => {
      if (given === undefined || given === acceptedConsent.current) return
      const aobAccepted = !!given
      const stored = storedHistory.current
      // A history can be submitted only once. If nobody knows whether it was, the portal keeps what it has.
      const sent = { aob_accepted: aobAccepted, ...(stored && !stored.isComplete && { is_complete: false }) }
      if (!(await inHistoryTurn(() => context.updateRoviviHistory(sent))))
        throw new Error('The session has ended')
      acceptedConsent.current = given
      context.setRoviviHistory?.({ ...latest.current.roviviHistory, ...stored, aobAccepted })
    },
    person: async (answers: Answers) => {
      const changes = updateUserReq(answers)
      await epPatch('/users/self', changes)
      context.setUser?.({ ...latest.current.user, ...changes })
    },
    photos: sendPhotos,
  }

  /** Gives the answers to send, or nothing if another device has stored others, which are on show then. */
  const catchUp = async (submission: Submission, sendsPerson: boolean) => {
    const [statuses, coverage] = await Promise.all([
      inHistoryTurn(() => loadStatuses(epGet)).catch(error => {
        // What isn't known must not be overwritten.
        if (sendsPerson) throw error
      }),
      loadCoverage(),
    ])
    const { user, opsTasks, roviviHistory } = { ...latest.current, ...statuses, ...statuses?.tasks }
    storedHistory.current = statuses?.tasks ? (roviviHistory ?? {}) : undefined
    return submission.catchUp(
      startingAnswers({
        user: user ?? null,
        opsTasks: opsTasks ?? null,
        roviviHistory,
        coverage,
        eligibilityResponse: answer,
      }),
    )
  }

  const goOn = () => {
    const { opsTasks, earlyQualification } = latest.current
    const isUnchecked =
      opsTasks?.deployment?.deploymentKey === DTP_DEPLOYMENT_KEY ||
      earlyQualification?.referralChannelOptOther?.startsWith(EXTERNAL_REFERRAL)
    if (flow.page === 'photos') tell('photosSent')
    else if (isUnchecked) tell('noCheck')
    else if (flow.page === 'corrections' && isEligible(answer)) tell('covered')
    else check()
  }

  const leave = async () => {
    endWait.current()
    setLeaving(true)
    try {
      await onContinue()
    } finally {
      setLeaving(false)
    }
  }

  return {
    page: flow.page,
    answer,
    isLeaving,
    submit: async (given: Answers, _isLastPage: boolean, submission: Submission) => {
      const { sends, leaves } = stepFor(flow, 'submit')
      if (leaves) return leave()
      // An answer to what was sent before would come too late.
      endWait.current()
      try {
        const isSent = await inCoverageTurn(async () => {
          const answers = sends?.includes('coverage')
            ? await catchUp(submission, sends.includes('person'))
            : given
          if (!answers) {
            showTop()
            return false
          }
          tell('submit')
          // No insurer knows a member id with a blank at its end.
          for (const name of sends ?? []) await sendings[name](trimTexts(answers))
          // What couldn't be sent before isn't saved by a page that sends nothing.
          return !!sends
        })
        if (!isSent) return false
      } catch (error) {
        captureException(error)
        tell('failed')
        return false
      }
      // Not before: the action is the way back to what couldn't be sent.
      void endInsurance()
      if (!isUnmounted()) goOn()
    },
    goBack: () => {
      endWait.current()
      tell('back')
      if (stepFor(flow, 'back').next !== 'waiting') return
      const timer = setTimeout(() => tell('waited'), PASSING_MS)
      endWait.current = () => clearTimeout(timer)
    },
    skip: async () => {
      setLeaving(true)
      // A website may load another page then, and nothing would be assigned.
      await endInsurance()
      if (!isUnmounted()) await leave()
    },
  }
}
