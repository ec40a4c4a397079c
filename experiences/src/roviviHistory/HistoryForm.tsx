import { Spinner } from '@zelto/components/progress/Spinner'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { useContext, useState } from 'react'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'
import { RoviviHistoryContainer, SpinnerContainer } from './containers'
import { type Answers } from './convertAnswers'
import { HistoryPages, type HistoryPagesProps } from './HistoryPages'
import { useCompletedHistory } from './useCompletedHistory'
import { useHistoryLoad } from './useHistoryLoad'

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
  const { roviviHistory, steps } = useContext(RoviviHistoryContext)
  const { status, tryAgain } = useHistoryLoad(schema)

  // A complete history has nothing to fill in. The spinner stays until `onHistoryComplete` closes the form.
  const isComplete = steps.roviviHistory === StepStatus.COMPLETE
  // Set only once, since later loads must not replace what the person types.
  const [initialAnswers, setInitialAnswers] = useState<Answers>()
  if (!initialAnswers && status === 'loaded' && !isComplete)
    setInitialAnswers(pagesProps.readAnswers(roviviHistory))
  useCompletedHistory({ hasFormOpened: !!initialAnswers, onHistoryComplete, env })

  if (schema && initialAnswers)
    return (
      <RoviviHistoryContainer>
        <HistoryPages {...pagesProps} schema={schema} initialAnswers={initialAnswers} />
      </RoviviHistoryContainer>
    )

  if (status === 'failed')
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
