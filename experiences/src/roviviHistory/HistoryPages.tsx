import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { onBackOrArrow } from '@zelto/platform/backButton'
import { useIsUsable } from '@zelto/platform/navigation/screenVisibility'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { DynamicForm, type DynamicFormProps, type Submission } from '../dynamicForm/DynamicForm'
import { getErrorMessageKeyFromStatusCode } from '../dynamicForm/getErrorMessageKeyFromStatusCode'
import { type Answers } from './convertAnswers'
import { sendAmplitudeScreenViewEvent } from './sendAmplitudeScreenViewEvent'
import { type HistoryFormRules, type PageToSave, useHistorySave } from './useHistorySave'

/** Somebody whose finger trembles presses a second time within this many milliseconds. */
const SECOND_PRESS_MS = 500

/**
 * In the app, makes Android's back button and the arrow above the form open the previous page. On the first page they close the
 * form. The second half of a double press does nothing.
 */
const usePreviousPageOnBack = (page: number, openPage: (page: number) => void) => {
  const isFormInView = useIsUsable()
  const lastPageOpenedAt = useRef(0)
  const openPreviousPage = useEffectEvent(() => {
    if (Date.now() - lastPageOpenedAt.current < SECOND_PRESS_MS) return true
    if (page === 0) return false
    lastPageOpenedAt.current = Date.now()
    openPage(page - 1)
    return true
  })
  useEffect(() => (isFormInView ? onBackOrArrow(() => openPreviousPage()) : undefined), [isFormInView])
}

export interface HistoryPagesProps
  extends HistoryFormRules, Pick<DynamicFormProps, 'draft' | 'onChange' | 'isMobile'> {
  schema: DynamicFormSchema
  /** The answers with which the form opens. */
  initialAnswers: Answers
  /**
   * Called once the last page is saved, with the portal's response. If it rejects, the page shows an error and can be sent
   * again.
   */
  onLastPageSaved: (response: RoviviHistoryAnswer) => Promise<void>
  /** Called when the next page opens, or when this one has to be checked again. Screens then scroll to the top. */
  afterSubmit?: () => void
}

/**
 * The pages of one part of the health history. Each page is saved when it is submitted, together with all answers so far:
 *
 * | the save                              | on a page before the last             | on the last page              |
 * | ------------------------------------- | ------------------------------------- | ----------------------------- |
 * | works                                 | the next page opens                   | `onLastPageSaved` is called   |
 * | fails                                 | the next page opens, with an error    | the page stays, with an error |
 * | finds newer answers of another device | the page stays, and has to be checked | the same                      |
 *
 * Since each save sends all answers, the next page also makes up for a save that has failed. People can type and go back while
 * a page is being saved. Then the next page doesn't open, and they stay where they are.
 */
export const HistoryPages = ({
  schema,
  initialAnswers,
  readAnswers,
  isLastForm,
  onLastPageSaved,
  afterSubmit = noop,
  ...formProps
}: HistoryPagesProps) => {
  const { isRetrievingStatus, statusRetriever } = useContext(RoviviHistoryContext)
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const saveAnswers = useHistorySave({ readAnswers, isLastForm })
  const [page, setPage] = useState(0)
  const latestPage = useLatest(page)
  usePreviousPageOnBack(page, setPage)
  /** Why the previous page couldn't be saved, as the key of a message. */
  const [errorKey, setErrorKey] = useState('')

  // `RoviviProfile` replaces the form with a page of thanks. The new form begins at its first page.
  const [lastSchema, setLastSchema] = useState(schema)
  if (schema !== lastSchema) {
    setLastSchema(schema)
    setPage(0)
  }

  const save = async (pageToSave: PageToSave) => {
    setErrorKey('')
    const result = await saveAnswers(pageToSave)
    // If the save of an earlier page has failed since, its error no longer counts: this save has sent those answers, too.
    setErrorKey('')
    return result
  }

  /** If this rejects, `DynamicForm` shows the error. */
  const submitLastPage = async (submission: Submission) => {
    const result = await save({ submission, isLastPage: true })
    if (result !== 'changed elsewhere') await onLastPageSaved(result)
    afterSubmit()
  }

  const openNextPage = (submission: Submission) => {
    const hasGoneBack = latestPage.current !== page
    if (hasGoneBack || submission.isChanged()) return
    setPage(page + 1)
    afterSubmit()
  }

  /** Resolves to false if the page wasn't saved. `DynamicForm` then keeps its answers for the next save. */
  const submitEarlierPage = async (submission: Submission) => {
    try {
      const result = await save({ submission, isLastPage: false })
      if (result === 'changed elsewhere') {
        afterSubmit()
        return false
      }
      // Another device has completed the history. Once the new status is loaded, `HistoryForm` closes the form.
      if (result.isComplete) await statusRetriever?.().catch(noop)
    } catch (failure) {
      setErrorKey(getErrorMessageKeyFromStatusCode((failure as { status?: number } | undefined)?.status))
      openNextPage(submission)
      return false
    }
    openNextPage(submission)
    return true
  }

  return (
    <DynamicForm
      {...formProps}
      schema={schema}
      page={page}
      initialValues={initialAnswers}
      isApiLoading={isRetrievingStatus}
      externalErrorMessageKey={errorKey}
      onGoBack={() => setPage(page - 1)}
      onSubmit={(_answers, isLastPage, submission) =>
        isLastPage ? submitLastPage(submission) : submitEarlierPage(submission)
      }
      sendAmplitudeLogEvent={sendAmplitudeScreenViewEvent(analyticsClient)}
    />
  )
}
