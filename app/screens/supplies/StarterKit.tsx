import { type QuestionnaireResponse } from '@zelto/experiences/starterKit/generateQuestionnaireResponse'
import { StarterKitOrdered } from '@zelto/experiences/starterKit/StarterKitOrdered'
import { StarterKitScreen } from '@zelto/experiences/starterKit/StarterKitScreen'
import { marketing } from '@zelto/platform/marketing'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { StyleSheet } from 'react-native'
import { completeStarterKitStep, rememberOrder, wasOrdered } from '../../actions/completeStarterKitStep'
import { loadAnswer } from '../../actions/load'
import { loginErrorHandler } from '../../actions/statusHandlers'
import { answerQuestionnaire, getQuestionnaire } from '../../api/questionnaires'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { dismissStarterKitModal } from '../../navigation/modals'
import { STARTER_KIT_HELP_URL } from '../../settings'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectCurrentPlanDefinitionName, selectZeltoId } from '../../store/slices/user'
import { useOrder } from './useOrder'

const QUESTIONNAIRE = 'request-starter-kit'
/** For the marketing service, which is to get the whole order, with all answers. */
const BRAZE_STARTER_KIT_ORDERED = 'starter_kit_ordered'

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: Space[6], backgroundColor: Colors.white },
})

const links = {
  onSuccessClose: () => void dismissStarterKitModal(),
  openLearnButtonLink: () => void appSwitchToLink(STARTER_KIT_HELP_URL),
}

interface Props {
  /** What the back end calls the step that asks for the order. */
  patientActionId: string | undefined
  /** Marks the step as complete in the list that has opened this. */
  onCompleted?: () => void
}

/** The form that orders the starter kit. It belongs to a step, which ends with the order. */
export const StarterKit = ({ patientActionId = '', onCompleted }: Props) => {
  const dispatch = useDispatch()
  const zeltoId = useSelector(selectZeltoId) ?? ''
  const planDefinitionName = useSelector(selectCurrentPlanDefinitionName)
  const complete = () => dispatch(completeStarterKitStep(patientActionId))

  const { form, outcome, load, submit, draftProps } = useOrder(`starter kit ${patientActionId}`, async () => {
    // The kit was ordered, but its step is still there: it couldn't be completed. So that is tried again.
    if (await wasOrdered(patientActionId)) {
      void complete()
      onCompleted?.()
      return 'ordered earlier'
    }
    const run = () => getQuestionnaire(QUESTIONNAIRE, zeltoId)
    const answer = await dispatch(loadAnswer({ run, handleStatus: loginErrorHandler }))
    return (
      answer && { questionnaire: JSON.parse(answer.fhirJson), initialAnswers: answer.initialAnswers ?? [] }
    )
  })

  const order = (response: QuestionnaireResponse) => {
    const requestData = { fhirJson: JSON.stringify(response) }
    return submit({
      what: 'starter kit',
      send: async () => {
        const id = await answerQuestionnaire(requestData)
        // Never rejects, or a kit that is ordered would count as failed.
        if (id) await rememberOrder(patientActionId)
        return id
      },
      afterwards: [
        complete,
        () => marketing.logCustomEvent(BRAZE_STARTER_KIT_ORDERED, requestData),
        () => onCompleted?.(),
      ],
    })
  }
  const show = () => {
    if (outcome === 'Success') return <StarterKitOrdered {...links} />
    if (!form) return undefined
    return (
      <StarterKitScreen
        {...links}
        {...form}
        {...draftProps}
        zeltoId={zeltoId}
        planDefinitionName={planDefinitionName}
        outcome={outcome}
        onSubmit={order}
      />
    )
  }
  const content = show()
  return (
    <LoadedPage {...load}>
      {content && <ContentColumn style={styles.content}>{content}</ContentColumn>}
    </LoadedPage>
  )
}
