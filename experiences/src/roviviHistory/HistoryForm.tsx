import { Spinner } from '@zelto/components/progress/Spinner'
import { captureException } from '@zelto/platform/crashReporter'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { useContext, useState } from 'react'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useReportedLoad } from '../discover/useReportedLoad'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'
import { RoviviHistoryContainer, SpinnerContainer } from './containers'
import { type Answers } from './convertAnswers'
import { HistoryPages, type HistoryPagesProps } from './HistoryPages'
import { queueHistoryRequest } from './queueHistoryRequest'
import { useCompletedHistory } from './useCompletedHistory'

/** What the app or a website passes to both parts of the health history, `AboutYou` and `RoviviProfile`. */
export interface HistoryFlowProps extends Pick<HistoryPagesProps, 'draft' | 'onChange' | 'afterSubmit'> {
  /** The back end's environment, such as "PRODUCTION". */
  env?: string
  /** Whether this is the phone's app. There each part is a screen, which has to be closed at its end. */
  isMobile?: boolean
}

interface Props extends Omit<HistoryPagesProps, 'schema' | 'initialAnswers'>, Pick<HistoryFlowProps, 'env'> {
  /** Absent until it is loaded. */
  schema: DynamicFormSchema | undefined
  /** Called once both parts of the health history are complete. It has to close the form. */
  onHistoryComplete: () => void
}

/** Loads one part of the health history with the answers so far, and shows its form. */
export const HistoryForm = ({ schema, env, onHistoryComplete, ...pagesProps }: Props) => {
  const { roviviHistory, steps, retrieveFormSchema, statusRetriever } = useContext(RoviviHistoryContext)
  /** Resolves once the context has the stored answers (`roviviHistory`), and rejects if they can't be loaded. */
  const load = async () => {
    await Promise.all([
      // Loads the forms of both parts. If only the other one fails, this one can be shown all the same.
      retrieveFormSchema().catch(captureException),
      queueHistoryRequest(async () => statusRetriever?.()),
    ])
    return 'loaded'
  }
  const { data, isLoading, hasFailed, tryAgain } = useReportedLoad(load, captureException)
  const hasLoaded = data === 'loaded'

  useCompletedHistory({ onHistoryComplete, env })

  // A complete history has nothing to fill in. The spinner stays until `onHistoryComplete` closes the form.
  const isComplete = steps.roviviHistory === StepStatus.COMPLETE
  // Set only once, since later loads must not replace what the person types.
  const [initialAnswers, setInitialAnswers] = useState<Answers>()
  if (!initialAnswers && schema && hasLoaded && !isComplete)
    setInitialAnswers(pagesProps.readAnswers(roviviHistory))

  if (schema && initialAnswers)
    return (
      <RoviviHistoryContainer>
        <HistoryPages {...pagesProps} schema={schema} initialAnswers={initialAnswers} />
      </RoviviHistoryContainer>
    )

  const isFormMissing = !schema && !isLoading
  if (hasFailed || isFormMissing)
    return (
      <RoviviHistoryContainer>
        <FormNotLoaded tryAgain={tryAgain} />
      </RoviviHistoryContainer>
    )

  return (
    <SpinnerContainer>
      <Spinner size="large" />
    </SpinnerContainer>
  )
}
