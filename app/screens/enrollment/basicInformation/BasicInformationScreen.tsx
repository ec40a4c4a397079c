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
  return false
}

/** An earlier save that is still under way must not undo a later one, also after the screen was left. */
const inTurn = createQueue()

/** The few questions that decide whether an applicant can be treated. */
const BasicInformationScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const close = useCloseScreen()
  const { earlyQualification, opsTasks, isRetrievingStatus } = useEnrollmentContext()
  // Whoever leaves this step without "Submit", or has to log in again, finds what they had typed.
  const { draft, saveDraft } = useDraft<FormDraft>('basicInformation')
  const { data: schema, ...load } = useLoad(loadForm)
  const scrollView = useRef<ScrollView>(null)

  /** Gives whether the answers were saved. If not, the form keeps them. */
  const submit = (_values: object, _isLastPage: boolean, { mergeServerAnswers }: Submission) => {
    const isSameSession = sessionCheck(currentStore().getState)
    return inTurn(async () => {
      const { tasks } = await epGet<AllEnrollmentStatuses>('/all-enrollment-statuses')
      // By now it may be the session of somebody else.
      if (!isSameSession()) return false
      // Another device may have changed them. The form merges that with its own answers, and shows what has to be checked.
      const values = mergeServerAnswers(tasks?.earlyQualification ?? {})
      if (!values) {
        // What has to be checked, and why, begins at the top.
        scrollView.current?.scrollTo({ y: 0, animated: false })
        return false
      }
      await epPatch('/applicant_tasks/early_qualification', basicInformationAnswers(values, opsTasks))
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
            // Once the answers are saved, the draft is empty.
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
