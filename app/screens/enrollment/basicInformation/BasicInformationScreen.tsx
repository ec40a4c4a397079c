import { DynamicForm, type Submission } from '@zelto/experiences/dynamicForm/DynamicForm'
import { hasPages } from '@zelto/experiences/dynamicForm/hasPages'
import { type FormDraft } from '@zelto/forms/engine/answerState'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { createQueue } from '@zelto/utils/createQueue'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import { useRef } from 'react'
import { type ScrollView } from 'react-native'
import { epGet, epPatch } from '../../../actions/enrollmentClient'
import { sessionCheck } from '../../../actions/sessionCheck'
import { reportProgramError } from '../../../api/apiError'
import { LoadedPage } from '../../../components/layout/LoadedPage'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import { useMainScreen } from '../../../navigation/screenTracking'
import { useDraft } from '../../../storage/useDraft'
import { currentStore } from '../../../store/currentStore'
import { useEnrollmentContext } from '../EnrollmentContext'
import { basicInformationAnswers } from './basicInformationAnswers'

const loadForm = async () => {
  const schema = await epGet<DynamicFormSchema>('/forms/basic-info')
  if (hasPages(schema)) return schema
  reportProgramError(new Error('The form came without its pages'))
  // `useLoad` takes this for a failure.
  return false
}

/**
 * Runs saves one after the other, so that a slow earlier one can't overwrite a later one. Shared by all instances of the
 * screen: a person may leave it during a save, open it again and submit other answers.
 */
const enqueueSave = createQueue()

/**
 * The form with the basic information, a few questions that decide whether an applicant can be treated. The server writes the
 * form, and this screen saves the answers.
 */
const BasicInformationScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // Closes only this instance of the screen. If the person has left it already, nothing happens.
  const close = useCloseScreen()
  const { earlyQualification, opsTasks, isRetrievingStatus } = useEnrollmentContext()
  // What was typed is there again if the person leaves the screen without "Submit", or has to log in again.
  const { draft, saveDraft } = useDraft<FormDraft>('basicInformation')
  const { data: schema, ...load } = useLoad(loadForm)
  const scrollView = useRef<ScrollView>(null)

  /**
   * Resolves to whether the answers were saved. If not, they stay in the form. If a request fails, this rejects, and the form
   * shows an error above its button.
   */
  const submit = (_values: object, _isLastPage: boolean, { mergeServerAnswers }: Submission) => {
    const isSameSession = sessionCheck(currentStore().getState)
    return enqueueSave(async () => {
      const { tasks } = await epGet<AllEnrollmentStatuses>('/all-enrollment-statuses')
      // Another person may have logged in meanwhile. These answers must not get into their record.
      if (!isSameSession()) return false

      // Another device may have changed the answers on the server. If the person has to check something because of that, the form
      // marks it, and `mergeServerAnswers` returns nothing.
      const mergedValues = mergeServerAnswers(tasks?.earlyQualification ?? {})
      if (!mergedValues) {
        // The explanation is at the top of the form.
        scrollView.current?.scrollTo({ y: 0, animated: false })
        return false
      }
      await epPatch('/applicant_tasks/early_qualification', basicInformationAnswers(mergedValues, opsTasks))
      close()
      return true
    })
  }

  return (
    <LoadedPage {...load}>
      {schema && (
        <ScrollingColumn ref={scrollView}>
          <DynamicForm
            isMobile
            schema={schema}
            page={0}
            initialValues={earlyQualification ?? undefined}
            draft={draft}
            // After a successful submit, the form reports an empty draft.
            onChange={readDraft => saveDraft(readDraft())}
            isApiLoading={isRetrievingStatus}
            onSubmit={submit}
          />
        </ScrollingColumn>
      )}
    </LoadedPage>
  )
}
BasicInformationScreen.options = { topBar: { visible: false } }

export default BasicInformationScreen
