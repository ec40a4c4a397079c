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

/** What the flows of the health history get from their host. */
export interface HistoryFlowProps extends Pick<HistoryPagesProps, 'draft' | 'onChange' | 'afterSubmit'> {
  /** The back end's environment, such as "PRODUCTION". */
  env?: string
  /** Whether the host has screens that lie on each other, as phones do. A flow that ends closes its own. */
  isMobile?: boolean
}

interface Props extends Omit<HistoryPagesProps, 'schema' | 'initialAnswers'> {
  /** Absent until it is loaded. */
  schema: DynamicFormSchema | undefined
}

/** Loads a form of the health history with the answers so far, and shows it. */
export const HistoryForm = ({ schema, ...props }: Props) => {
  const { roviviHistory, steps, retrieveFormSchema, statusRetriever } = useContext(RoviviHistoryContext)
  const {
    data: loaded,
    isLoading,
    hasFailed,
    tryAgain,
  } = useReportedLoad(
    () =>
      Promise.all([
        // Loads the forms of both parts of the history. It may fail for the other one, and this one can be shown all the same.
        retrieveFormSchema().catch(captureException),
        // Loads the answers anew, once all that is still being saved is stored.
        inHistoryTurn(async () => statusRetriever?.()),
      ]),
    captureException,
  )

  // Set once: from then on the form is shown until its flow ends. That of a complete history ends at once, without a form.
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
