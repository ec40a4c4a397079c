import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useState } from 'react'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { DynamicForm, type DynamicFormProps, type Submission } from '../dynamicForm/DynamicForm'
import { getErrorMessageKeyFromStatusCode } from '../dynamicForm/getErrorMessageKeyFromStatusCode'
import { type Answers } from './convertAnswers'
import { sendAmplitudeScreenViewEvent } from './sendAmplitudeScreenViewEvent'
import { type HistoryFormRules, useHistorySave } from './useHistorySave'

export interface HistoryPagesProps
  extends HistoryFormRules, Pick<DynamicFormProps, 'draft' | 'onChange' | 'isMobile'> {
  schema: DynamicFormSchema
  /** With what the form opens. */
  initialAnswers: Answers
  /** Called once the last page is saved. If it fails, that page can be sent again. */
  finish: (answer: RoviviHistoryAnswer) => Promise<void>
  /** Called when a page has to be seen from its top: another one, or this one with answers of another device. */
  afterSubmit?: () => void
}

/**
 * The pages of a form of the health history. Each one saves all answers so far. What follows:
 *
 * | the save                              | on a page before the last                | on the last page            |
 * | ------------------------------------- | ---------------------------------------- | --------------------------- |
 * | works                                 | the next page                            | `finish`                    |
 * | fails                                 | the next page, whose save sends them too | the page stays, and says so |
 * | finds answers of another device on it | the page stays, to be checked            | the page stays, likewise    |
 */
export const HistoryPages = ({
  schema,
  initialAnswers,
  readAnswers,
  isLastForm,
  finish,
  afterSubmit = noop,
  ...formProps
}: HistoryPagesProps) => {
  const { isRetrievingStatus, statusRetriever } = useContext(RoviviHistoryContext)
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const sendAnswers = useHistorySave({ readAnswers, isLastForm })
  const [page, setPage] = useState(0)
  const pageOnShow = useLatest(page)
  /** Why the page before couldn't be saved, as the key of a text. */
  const [error, setError] = useState('')

  // Another form begins at its first page.
  const [formOnShow, setFormOnShow] = useState(schema)
  if (formOnShow !== schema) {
    setFormOnShow(schema)
    setPage(0)
  }

  const save = async (isLastPage: boolean, submission: Submission) => {
    const saved = await sendAnswers(isLastPage, submission)
    // A save before this one may have failed since the press. Its answers went with this one.
    setError('')
    return saved
  }

  /** The form itself shows why this fails. */
  const submitLastPage = async (submission: Submission) => {
    const saved = await save(true, submission)
    if (saved !== 'changed elsewhere') await finish(saved)
    afterSubmit()
  }

  /** Gives whether the page was saved. */
  const submitEarlierPage = async (submission: Submission) => {
    const saved = await save(false, submission).catch((failure?: { status?: number }) => {
      setError(getErrorMessageKeyFromStatusCode(failure?.status))
      return 'failed' as const
    })
    if (saved === 'changed elsewhere') {
      afterSubmit()
      return false
    }
    // Another device has completed the history. With the new status the flow ends.
    if (saved !== 'failed' && saved.isComplete) await statusRetriever?.().catch(noop)

    // Whoever has typed on or gone back meanwhile stays where they are.
    if (!submission.isChanged() && pageOnShow.current === page) {
      setPage(page + 1)
      afterSubmit()
    }
    return saved !== 'failed'
  }

  return (
    <DynamicForm
      {...formProps}
      schema={schema}
      page={page}
      initialValues={initialAnswers}
      isApiLoading={isRetrievingStatus}
      externalErrorMessageKey={error}
      onGoBack={() => setPage(page - 1)}
      onSubmit={(_answers, isLastPage, submission) => {
        setError('')
        return isLastPage ? submitLastPage(submission) : submitEarlierPage(submission)
      }}
      sendAmplitudeLogEvent={sendAmplitudeScreenViewEvent(analyticsClient)}
    />
  )
}
