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
import { inHistoryTurn } from './inHistoryTurn'
import { useHistoryEnd } from './useHistoryEnd'

/** What the flows of the health history get from their host. */
export interface HistoryFlowProps extends Pick<HistoryPagesProps, 'draft' | 'onChange' | 'afterSubmit'> {
  /** The back end's environment, such as "PRODUCTION". */
  env?: string
  /** Whether the host has screens that lie on each other, as phones do. A flow that ends closes its own. */
  isMobile?: boolean
}

interface Props extends Omit<HistoryPagesProps, 'schema' | 'initialAnswers'>, Pick<HistoryFlowProps, 'env'> {
  /** Absent until it is loaded. */
  schema: DynamicFormSchema | undefined
  /** Called once the whole health history is complete. */
  leave: () => void
}

/** Loads a form of the health history with the answers so far, and shows it until the history is complete. */
export const HistoryForm = ({ schema, env, leave, ...props }: Props) => {
  const { roviviHistory, steps, retrieveFormSchema, statusRetriever } = useContext(RoviviHistoryContext)
  const {
    data: loaded,
    isLoading,
    hasFailed,
    tryAgain,
  } = useReportedLoad(
    () =>
      Promise.all([
        // Loads this form, and that of the other part of the history. If only the other one fails, this one is shown.
        retrieveFormSchema().catch(captureException),
        // Loads the answers, once the saves of a form that was closed before have ended.
        inHistoryTurn(async () => statusRetriever?.()),
      ]),
    captureException,
  )

  useHistoryEnd(leave, env)

  // Set once, or a later load would replace what is typed. Never set if the history is complete already: then there is only a
  // spinner until `leave` is called.
  const [initialAnswers, setInitialAnswers] = useState<Answers>()
  if (!initialAnswers && schema && loaded && steps.roviviHistory !== StepStatus.COMPLETE)
    setInitialAnswers(props.readAnswers(roviviHistory))

  if (schema && initialAnswers)
    return (
      <RoviviHistoryContainer>
        <HistoryPages {...props} schema={schema} initialAnswers={initialAnswers} />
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
