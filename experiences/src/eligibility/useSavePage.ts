import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type Dispatch, type SetStateAction, useContext } from 'react'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { type Submission } from '../dynamicForm/DynamicForm'
import { type Answers, uploadPhotos } from './coverageRequests'
import { afterPhotos, afterSave, afterSubmit, type Flow } from './eligibilityFlow'
import { inCoverageTurn } from './inCoverageTurn'
import { isInsurerAsked } from './isInsurerAsked'
import { startingAnswers } from './startingAnswers'
import { usePortalRecords } from './usePortalRecords'

interface Options {
  flow: Flow
  setFlow: Dispatch<SetStateAction<Flow>>
  /** Scrolls to the top of the page. */
  showTop: () => void
  /** Replaces the insurance step's card on Today. */
  replaceInsuranceCard: () => Promise<unknown>
}

/** Returns functions that save what the applicant has entered on the current page, and then change the flow. */
export const useSavePage = ({ flow, setFlow, showTop, replaceInsuranceCard }: Options) => {
  const { page, coverage, response } = flow
  const context = useLatest(useContext(RoviviHistoryContext))
  const requests = useRequestContext()
  const { beginSave } = usePortalRecords()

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

    setFlow(before => afterSubmit(before, page))
    const savedCoverage = await saveAnswers(mergedAnswers)
    // Until the save has succeeded, the applicant needs the card to try again.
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

  return {
    /** Saves the answers of a form. Returns whether the portal has them now, and rejects if a request fails. */
    saveForm: (submission: Submission) => inCoverageTurn(() => saveForm(submission)),

    /** Uploads the photos of the insurance card. Rejects if that fails. */
    savePhotos: async (answers: Answers) => {
      await uploadPhotos(requests, answers, coverage?.coverageId)
      setFlow(afterPhotos)
      return true
    },
  }
}
