import { captureException } from '@zelto/platform/crashReporter'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { noop } from '@zelto/utils/noop'
import { useState } from 'react'
import { useRequestContext } from '../contexts/RequestContext'
import { useInsuranceCard } from '../contexts/useInsuranceCard'
import { type DynamicFormProps, type Submission } from '../dynamicForm/DynamicForm'
import { type Answers, loadCoverage } from './coverageRequests'
import { afterBack, afterFailure, afterSubmit, initialFlow } from './eligibilityFlow'
import { LAST_PAGES } from './eligibilityPages'
import { inCoverageTurn } from './inCoverageTurn'
import { useFlowActivity } from './useFlowActivity'
import { useSavePage } from './useSavePage'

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
  const { epGet } = useRequestContext()
  const replaceInsuranceCard = useInsuranceCard(env)
  const isUnmounted = useIsUnmounted()
  const [flow, setFlow] = useState(initialFlow)
  const { page } = flow
  useFlowActivity(flow, setFlow)
  const { saveForm, savePhotos } = useSavePage({ flow, setFlow, showTop, replaceInsuranceCard })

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

  return {
    flow,
    /** Loads the coverage into the flow. The form starts with it, so this has to end before the form is shown. */
    loadCoverage: async () => {
      const stored = await inCoverageTurn(() => loadCoverage(epGet))
      setFlow(before => ({ ...before, coverage: stored }))
    },

    /**
     * Called when the button of a page is pressed. Resolves with false if no answers were saved: the form then sends them
     * together with those of the next page.
     */
    submit: async (answers: Answers, _isLastPage: boolean, submission: Submission) => {
      if (LAST_PAGES.includes(page)) return leaveStep(onContinue)
      if (page === 'refused' || page === 'notSaved') {
        // These pages have no questions. Their button only opens the second form.
        setFlow(before => afterSubmit(before, page))
        return false
      }
      try {
        return await (page === 'photos' ? savePhotos(answers) : saveForm(submission))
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
