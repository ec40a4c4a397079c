import { type QuestionnaireResponse } from '@zelto/experiences/starterKit/generateQuestionnaireResponse'
import { captureException } from '@zelto/platform/crashReporter'
import { marketing } from '@zelto/platform/marketing'
import { messages } from '@zelto/translations/messages'
import { completeStarterKitStep, rememberOrder, wasOrdered } from '../../actions/completeStarterKitStep'
import { loadAnswer } from '../../actions/load'
import { loginErrorHandler } from '../../actions/statusHandlers'
import { answerQuestionnaire, getQuestionnaire } from '../../api/questionnaires'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'
import { useOrder } from './useOrder'

const QUESTIONNAIRE = 'request-starter-kit'
/** An event for the marketing service. The order itself stays out of it: the answers are about somebody's health. */
const BRAZE_STARTER_KIT_ORDERED = 'starter_kit_ordered'

export interface StarterKitAction {
  /** The id of the action "order your starter kit". An action has none yet if another one has to be completed before it. */
  patientActionId: string | undefined
  /** Called when the kit was ordered. The list of actions then shows the action as complete. */
  onCompleted?: () => void
}

/**
 * Loads the form for the starter kit, and sends the order. The order also completes the action that has asked for it. If the kit was
 * ordered before, there is no form, and the outcome is 'Success'.
 */
export const useStarterKitOrder = ({ patientActionId, onCompleted }: StarterKitAction) => {
  const dispatch = useDispatch()
  const zeltoId = useSelector(selectZeltoId) ?? ''
  /** `onCompleted` comes last: the list of actions may load again, and would otherwise still find this one open. */
  const completeAction = async () => {
    if (patientActionId) await dispatch(completeStarterKitStep(patientActionId))
    onCompleted?.()
  }
  // The device remembers the order under this id. For an action without an id, it contains that of the patient: somebody else who uses the
  // same device has to be able to order a kit, too.
  const orderedActionId = patientActionId || `action of ${zeltoId}`

  const { submit, ...order } = useOrder({
    name: `starter kit ${orderedActionId}`,
    title: messages.starterKitTitle,
    error: messages['starterKitForm.errorText.submitErrorTitle'],
    success: messages['starterKitForm.successText.shippingDetails'],
    loadForm: async () => {
      // The kit was ordered before, but the back end couldn't be reached to complete the action.
      if (await wasOrdered(orderedActionId)) {
        void completeAction().catch(captureException)
        return 'ordered earlier'
      }
      const run = () => getQuestionnaire(QUESTIONNAIRE, zeltoId)
      const response = await dispatch(loadAnswer({ run, handleStatus: loginErrorHandler }))
      if (!response) return undefined
      return { questionnaire: JSON.parse(response.fhirJson), initialAnswers: response.initialAnswers ?? [] }
    },
  })

  const submitOrder = (response: QuestionnaireResponse) =>
    submit({
      what: 'starter kit',
      send: async () => {
        const id = await answerQuestionnaire({ fhirJson: JSON.stringify(response) })
        // `rememberOrder` never rejects. Otherwise, an order that has arrived could count as failed.
        if (id) await rememberOrder(orderedActionId)
        return id
      },
      afterwards: async () => {
        await marketing.logCustomEvent(BRAZE_STARTER_KIT_ORDERED).catch(captureException)
        await completeAction()
      },
    })
  return { ...order, submitOrder }
}
