import { captureException } from '@zelto/platform/crashReporter'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { useContext, useState } from 'react'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useInsuranceCard } from '../contexts/useInsuranceCard'
import { type DynamicFormProps, type Submission } from '../dynamicForm/DynamicForm'
import { type Answers, loadCoverage, uploadPhotos } from './coverageRequests'
import {
  afterBack,
  afterFailure,
  afterPhotos,
  afterSave,
  afterSubmit,
  initialFlow,
  LAST_PAGES,
} from './eligibilityFlow'
import { inCoverageTurn } from './inCoverageTurn'
import { isInsurerAsked } from './isInsurerAsked'
import { startingAnswers } from './startingAnswers'
import { useFlowActivity } from './useFlowActivity'
import { usePortalRecords } from './usePortalRecords'

export interface EligibilityProps extends Pick<DynamicFormProps, 'draft' | 'onChange'> {
  /** The environment of the back end, such as "PRODUCTION". The cards on Today have other ids in each. */
  env?: string
  /** Whether the step looks as it does on phones. */
  isMobile?: boolean
  /** Scrolls to the top of the step. Browsers don't need it. */
  showTop?: () => void
  /** Called when the applicant has finished or skipped the step. */
  onContinue: () => Promise<unknown>
}

/**
 * Holds the state of the insurance step (`eligibilityFlow.ts`). Returns it together with what the buttons of the pages do.
 */
export const useEligibility = ({ env, showTop = noop, onContinue }: EligibilityProps) => {
  const context = useLatest(useContext(RoviviHistoryContext))
  const requests = useRequestContext()
  const { epGet } = requests
  const replaceInsuranceCard = useInsuranceCard(env)
  const { beginSave } = usePortalRecords()
  const isUnmounted = useIsUnmounted()
  const [flow, setFlow] = useState(initialFlow)
  const { page, coverage, response } = flow
  useFlowActivity(flow, setFlow)

  /** Shows a spinner in the page's button until `openNextStep` has ended. If it fails, the button can be pressed again. */
  const leaveStep = async (openNextStep: () => Promise<unknown>) => {
    setFlow(before => ({ ...before, activity: 'leaving' }))
    try {
      await openNextStep()
    } finally {
      // A save that was still running may have started the polling in the meantime. The polling continues.
      setFlow(before => (before.activity === 'leaving' ? { ...before, activity: 'none' } : before))
    }
  }

  /** Saves the answers of the page. Returns whether the portal has them now. */
  const saveForm = async ({ mergeServerAnswers }: Submission) => {
    // All pages with a form but the first one also ask for the applicant's name and birth date.
    const hasPerson = page !== 'firstForm'
    const { records, saveAnswers } = await beginSave({ hasPerson })

    // If another device has changed the answers of this page, the merge returns nothing to send. The form then shows the
    // changed answers, and the applicant has to check and submit them again.
    const mergedAnswers = mergeServerAnswers(startingAnswers({ ...records, eligibilityResponse: response }))
    if (!mergedAnswers) {
      showTop()
      return false
    }

    setFlow(afterSubmit)
    const savedCoverage = await saveAnswers(mergedAnswers)
    // Replaces the step's card on Today. Until the save has succeeded, the applicant needs the card to try again.
    void replaceInsuranceCard()
    const saved = {
      // `page` is still the submitted one, although the flow may show another one by now.
      form: page,
      coverage: savedCoverage,
      isInsurerAsked: isInsurerAsked(context.current),
    }
    setFlow(before => afterSave(before, saved))
    return true
  }

  const savePhotos = async (answers: Answers) => {
    await uploadPhotos(requests, answers, coverage?.coverageId)
    setFlow(afterPhotos)
    return true
  }

  return {
    flow,
    /** Loads the coverage into the flow. The form starts with it, so this has to end before the form is shown. */
    loadCoverage: async () => {
      const stored = await inCoverageTurn(() => loadCoverage(epGet))
      setFlow(before => ({ ...before, coverage: stored }))
    },

    /**
     * Called when the button of a page is pressed. Resolves with false if nothing was saved: then the form sends the answers
     * again with the next page.
     */
    submit: async (answers: Answers, _isLastPage: boolean, submission: Submission) => {
      if (LAST_PAGES.includes(page)) return leaveStep(onContinue)
      if (page === 'refused' || page === 'notSaved') {
        // Neither page has answers of its own. On `notSaved`, the answers of the previous form still have to be sent.
        setFlow(afterSubmit)
        return false
      }
      try {
        return await (page === 'photos' ? savePhotos(answers) : inCoverageTurn(() => saveForm(submission)))
      } catch (error) {
        captureException(error)
        setFlow(before => afterFailure(before, page))
        return false
      }
    },

    goBack: () => setFlow(afterBack),

    skip: () =>
      leaveStep(async () => {
        // `onContinue` comes last: on a website it may open another page, which would cancel the requests for the cards.
        await replaceInsuranceCard()
        if (!isUnmounted()) await onContinue()
      }),
  }
}
