import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { formatResponse } from '@zelto/utils/keyCase'
import { noop } from '@zelto/utils/noop'
import { isSame } from '@zelto/utils/values'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type RoviviHistoryAnswer, type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { useContext, useState } from 'react'
import { StepStatus } from '../contexts/enrollmentSteps'
import { isRefusal } from '../contexts/isRefusal'
import { loadStatuses } from '../contexts/loadStatuses'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useReportedLoad } from '../discover/useReportedLoad'
import { DynamicForm, type DynamicFormProps, type Submission } from '../dynamicForm/DynamicForm'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'
import { getErrorMessageKeyFromStatusCode } from '../dynamicForm/getErrorMessageKeyFromStatusCode'
import { RoviviHistoryContainer, SpinnerContainer } from './containers'
import { answersToSend } from './convertAnswers'
import { inHistoryTurn } from './inHistoryTurn'
import { sendAmplitudeScreenViewEvent } from './sendAmplitudeScreenViewEvent'

/** What the flows of the health history get from their host. */
export interface HistoryFlowProps extends Pick<DynamicFormProps, 'draft' | 'onChange'> {
  /** Called when a page has to be seen from its top: another one, or this one with answers of another device. */
  afterSubmit?: () => void
  /** The URL environment, which selects the ids of the actions. */
  env?: string
  /** Whether the host has screens that lie on each other, as phones do: the end of a flow takes its own away. */
  isMobile?: boolean
}

type Answers = Record<string, unknown>

interface Props extends Omit<HistoryFlowProps, 'env'> {
  schema: DynamicFormSchema | undefined
  /** With what the form starts, by what the portal has. */
  answersOf: (history: RoviviHistoryTask | null | undefined) => Answers
  /** Whether the health history is complete with the last page. */
  isLastForm: boolean
  /** Called once the last page is saved. If it fails, that page can be sent again. */
  finish: (answer: RoviviHistoryAnswer) => Promise<void>
}

/** A form of the health history. Each page saves all answers so far. Only the last one insists on it. */
export const HistoryForm = ({
  schema,
  answersOf,
  isLastForm,
  finish,
  afterSubmit = noop,
  isMobile,
  draft,
  onChange,
}: Props) => {
  const {
    roviviHistory,
    setRoviviHistory,
    steps,
    isRetrievingStatus,
    retrieveFormSchema,
    statusRetriever,
    updateRoviviHistory,
  } = useContext(RoviviHistoryContext)
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const { epGet } = useRequestContext()
  const { data, isLoading, hasFailed, tryAgain } = useReportedLoad(
    () =>
      Promise.all([
        // The form of the other part may be the one that fails. It isn't needed here.
        retrieveFormSchema().catch(captureException),
        // The form may have been filled in on another device since the host has loaded the answers.
        inHistoryTurn(async () => statusRetriever?.()),
      ]),
    captureException,
  )
  // A new object for each page that is shown, also when the person comes back to one.
  const [step, setStep] = useState({ schema, page: 0 })
  const [error, setError] = useState('')
  const history = useLatest(roviviHistory)

  const [start, setStart] = useState<Answers>()
  if (!start && schema && data && steps.roviviHistory !== StepStatus.COMPLETE)
    setStart(answersOf(roviviHistory))
  if (!schema || !start)
    return hasFailed || !(schema || isLoading) ? (
      <RoviviHistoryContainer>
        <FormNotLoaded tryAgain={tryAgain} />
      </RoviviHistoryContainer>
    ) : (
      <SpinnerContainer>
        <Spinner size="large" />
      </SpinnerContainer>
    )

  const page = step.schema === schema ? step.page : 0
  /** Gives nothing if the page has to be seen again first. */
  const save = async (isLastPage: boolean, { catchUp, takeStored }: Submission) => {
    const stored = (await loadStatuses(epGet))?.tasks?.roviviHistory ?? history.current
    const latest = answersOf(stored)
    const values = catchUp(latest)
    if (!values) return undefined
    const isSubmitted = !!stored?.isComplete
    const isComplete = isSubmitted || (isLastForm && isLastPage)
    // It can be submitted only once.
    const status = isSubmitted ? undefined : { is_complete: isComplete }
    const send = async (answers: Answers) => ({
      answers,
      answer: await updateRoviviHistory({ ...answers, ...status }),
    })
    const all = answersToSend(values, latest)
    const { answers, answer } = await send(all).catch(refusal => {
      // Perhaps it takes no null. Then the emptied answers stay there, and show again.
      const filled = answersToSend(values, {})
      if (isRefusal(refusal) && !isSame(filled, all)) return send(filled)
      throw refusal
    })
    if (!answer) throw new Error('The session has ended')
    const { labsRequirement, ...record } = formatResponse<RoviviHistoryAnswer>(answer)
    const saved = { ...stored, ...answers, ...record, isComplete }
    setRoviviHistory?.(saved)
    takeStored(answersOf(saved))
    return { answer: { labsRequirement }, isComplete }
  }
  const submit = async (_values: Answers, isLastPage: boolean, submission: Submission) => {
    let result: Awaited<ReturnType<typeof save>>
    try {
      result = await inHistoryTurn(() => save(isLastPage, submission))
      if (result && isLastPage) await finish(result.answer)
      // Another device has completed the form. The new status ends the flow.
      else if (result?.isComplete) await statusRetriever?.().catch(noop)
      setError('')
      if (!result) {
        afterSubmit()
        return false
      }
    } catch (failure) {
      setError(getErrorMessageKeyFromStatusCode((failure as { status?: number } | undefined)?.status))
      if (isLastPage) throw failure
    }
    // What was typed meanwhile has to be sent, too.
    if (!isLastPage && submission.isChanged()) return !!result
    // Whoever has gone back meanwhile stays there.
    if (!isLastPage) setStep(current => (current === step ? { schema, page: page + 1 } : current))
    afterSubmit()
    return !!result
  }
  return (
    <RoviviHistoryContainer>
      <DynamicForm
        {...{ schema, page, isMobile, draft, onChange }}
        initialValues={start}
        isApiLoading={isRetrievingStatus}
        externalErrorMessageKey={error}
        onGoBack={() => setStep({ schema, page: page - 1 })}
        onSubmit={submit}
        sendAmplitudeLogEvent={sendAmplitudeScreenViewEvent(analyticsClient)}
      />
    </RoviviHistoryContainer>
  )
}
