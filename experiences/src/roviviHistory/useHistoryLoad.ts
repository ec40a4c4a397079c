import { captureException } from '@zelto/platform/crashReporter'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { useContext } from 'react'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useReportedLoad } from '../discover/useReportedLoad'
import { queueHistoryRequest } from './queueHistoryRequest'

/**
 * Loads the stored answers of the health history and its forms into the `RoviviHistoryContext`. The status is "loaded" once the
 * context has both the answers and this form. `schema` is the form as the context has it, or undefined.
 */
export const useHistoryLoad = (schema: DynamicFormSchema | undefined) => {
  const { retrieveFormSchema, statusRetriever } = useContext(RoviviHistoryContext)
  const load = async () => {
    await Promise.all([
      // Loads the forms of both parts. If only the other one fails, this one can be shown all the same.
      retrieveFormSchema().catch(captureException),
      queueHistoryRequest(async () => statusRetriever?.()),
    ])
    return 'loaded'
  }
  const { data, isLoading, hasFailed, tryAgain } = useReportedLoad(load, captureException)

  const getStatus = () => {
    if (schema && data === 'loaded') return 'loaded'
    const isFormMissing = !schema && !isLoading
    return hasFailed || isFormMissing ? 'failed' : 'loading'
  }
  return { status: getStatus(), tryAgain }
}
