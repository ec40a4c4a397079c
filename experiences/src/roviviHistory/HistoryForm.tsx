import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { createQueue } from '@zelto/utils/createQueue'
import { noop } from '@zelto/utils/noop'
import { isSame } from '@zelto/utils/values'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useRef, useState } from 'react'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useReportedLoad } from '../discover/useReportedLoad'
import { DynamicForm, type DynamicFormProps } from '../dynamicForm/DynamicForm'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'
import { getErrorMessageKeyFromStatusCode } from '../dynamicForm/getErrorMessageKeyFromStatusCode'
import { RoviviHistoryContainer, SpinnerContainer } from './containers'
import { answersToSend } from './convertAnswers'
import { sendAmplitudeScreenViewEvent } from './sendAmplitudeScreenViewEvent'

/** What the flows of the health history get from their host. */
export interface HistoryFlowProps extends Pick<DynamicFormProps, 'draft' | 'onChange'> {
  /** Called when another page is shown. */
  afterSubmit?: () => void
  /** The URL environment, which selects the ids of the actions. */
  env?: string
  /** Whether the host has screens that lie on each other, as phones do: the end of a flow takes its own away. */
  isMobile?: boolean
}

interface Props extends Omit<HistoryFlowProps, 'env'> {
  schema: DynamicFormSchema | undefined
  initialValues: Record<string, unknown>
  /** Whether the health history is complete with the last page. */
  isLastForm: boolean
  /** Called once the last page is saved. If it fails, that page can be sent again. */
  finish: (answer: RoviviHistoryAnswer) => Promise<void>
}

type Answers = Record<string, unknown>

/** What the portal has, as far as a form knows: its answers, and the record that they went into. */
interface Known {
  values: Answers
  history: Answers
}

/** A form of the health history. Each page saves all answers so far. Only the last one insists on it. */
export const HistoryForm = ({
  schema,
  initialValues,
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
    updateRoviviHistory,
  } = useContext(RoviviHistoryContext)
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const { hasFailed, tryAgain } = useReportedLoad(retrieveFormSchema, captureException)
  // A new object for each page that is shown, also when the person comes back to one.
  const [step, setStep] = useState({ schema, page: 0 })
  const [error, setError] = useState('')
  const history = useLatest<Answers | null | undefined>(roviviHistory)
  const saved = useRef<Known>(undefined)
  // An earlier save that is still under way must not undo a later one.
  const [inTurn] = useState(createQueue)

  // The form takes no later values, so what is just being loaded has to be there.
  const [start, setStart] = useState<Known>()
  if (!start && schema && !isRetrievingStatus && steps.roviviHistory !== StepStatus.COMPLETE)
    setStart({ values: initialValues, history: { ...roviviHistory } })
  if (!schema || !start)
    return hasFailed ? (
      <RoviviHistoryContainer>
        <FormNotLoaded tryAgain={tryAgain} />
      </RoviviHistoryContainer>
    ) : (
      <SpinnerContainer>
        <Spinner size="large" />
      </SpinnerContainer>
    )

  const page = step.schema === schema ? step.page : 0
  const save = async (values: Answers, isLastPage: boolean) => {
    const isComplete = !!history.current?.isComplete || (isLastForm && isLastPage)
    const known = saved.current ?? start
    // The other form may lie above this one, and have changed what this one still has as it was.
    const isOutdated = (key: string) =>
      isSame(values[key], known.values[key]) && !isSame(history.current?.[key], known.history[key])
    const own = Object.fromEntries(Object.entries(values).filter(([key]) => !isOutdated(key)))
    const answers = answersToSend(own, known.values)
    const answer = await updateRoviviHistory({ ...answers, is_complete: isComplete })
    // Whoever took the answers would have said so.
    if (!answer) throw new Error('The answer is empty')
    saved.current = { values, history: { ...known.history, ...answers } }
    setRoviviHistory?.({ ...history.current, ...answers, isComplete })
    return answer
  }
  const submit = async (values: Answers, isLastPage: boolean, isChanged: () => boolean) => {
    let isSaved = false
    try {
      const answer = await inTurn(() => save(values, isLastPage))
      isSaved = true
      if (isLastPage) await finish(answer)
      setError('')
    } catch (failure) {
      setError(getErrorMessageKeyFromStatusCode((failure as { status?: number } | undefined)?.status))
      if (isLastPage) throw failure
    }
    // What was typed meanwhile has to be sent, too.
    if (!isLastPage && isChanged()) return isSaved
    // Whoever has gone back meanwhile stays there.
    if (!isLastPage) setStep(current => (current === step ? { schema, page: page + 1 } : current))
    afterSubmit()
    return isSaved
  }
  return (
    <RoviviHistoryContainer>
      <DynamicForm
        {...{ schema, page, isMobile, draft, onChange }}
        initialValues={start.values}
        isApiLoading={isRetrievingStatus}
        externalErrorMessageKey={error}
        onGoBack={() => setStep({ schema, page: page - 1 })}
        onSubmit={submit}
        sendAmplitudeLogEvent={sendAmplitudeScreenViewEvent(analyticsClient)}
      />
    </RoviviHistoryContainer>
  )
}
