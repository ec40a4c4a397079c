import { type QuestionnaireResponse } from '@zelto/experiences/starterKit/generateQuestionnaireResponse'
import { StarterKitOrdered } from '@zelto/experiences/starterKit/StarterKitOrdered'
import { StarterKitScreen } from '@zelto/experiences/starterKit/StarterKitScreen'
import { marketing } from '@zelto/platform/marketing'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useEffect, useEffectEvent, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { completeStarterKitStep, keepOrdered, lacksCompletion } from '../../actions/completeStarterKitStep'
import { placeOrder } from '../../actions/placeOrder'
import { useCreateFhirQuestionnaireResponse, useFetchFhirQuestionnaireData } from '../../api/questionnaires'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { dismissStarterKitModal } from '../../navigation/modals'
import { STARTER_KIT_HELP_URL } from '../../settings'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectCurrentPlanDefinitionName, selectZeltoId } from '../../store/slices/user'
import { useOrder } from './useOrder'
import { useQueryState } from './useQueryState'

const QUESTIONNAIRE = 'request-starter-kit'
const BRAZE_STARTER_KIT_ORDERED = 'starter_kit_ordered'

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: Space[6], backgroundColor: Colors.white },
})

interface Props {
  /** What the back end calls the step that asks for the order. */
  patientActionId: string | undefined
  /** Marks the step as complete in the list that has opened this. */
  onCompleted?: () => void
}

/** The form that orders the starter kit. It belongs to a step, which ends with the order. */
export const StarterKit = ({ patientActionId = '', onCompleted }: Props) => {
  const dispatch = useDispatch()
  const zeltoId = useSelector(selectZeltoId)
  const planDefinitionName = useSelector(selectCurrentPlanDefinitionName)
  const query = useFetchFhirQuestionnaireData(QUESTIONNAIRE, zeltoId ?? '')
  const [createResponse] = useCreateFhirQuestionnaireResponse()
  const { isWaiting, isOrdered, hasFailed, place, typing } = useOrder(`starter kit ${patientActionId}`)
  const { data: earlier } = useLoad(async () => ({ isOrdered: await lacksCompletion(patientActionId) }))
  const isIncomplete = !!earlier?.isOrdered
  const state = useQueryState(query, isWaiting || !earlier)
  const { fhirJson, initialAnswers } = query.data?.questionnaire ?? {}
  const questionnaire = useMemo(() => fhirJson && JSON.parse(fhirJson), [fhirJson])

  const complete = () => dispatch(completeStarterKitStep(patientActionId))
  const completeAgain = useEffectEvent(() => {
    void complete()
    onCompleted?.()
  })
  useEffect(() => {
    if (isIncomplete) completeAgain()
  }, [isIncomplete])

  const order = (response: QuestionnaireResponse) => {
    const requestData = { fhirJson: JSON.stringify(response) }
    return dispatch(
      placeOrder(
        'starter kit',
        async () => {
          const { data } = await createResponse({ variables: { requestData } })
          const id = data?.createQuestionnaireResponse?.id
          if (id) await keepOrdered(patientActionId)
          return id
        },
        complete,
        () => marketing.logCustomEvent(BRAZE_STARTER_KIT_ORDERED, requestData),
        () => onCompleted?.(),
      ),
    )
  }
  const links = {
    onSuccessClose: () => void dismissStarterKitModal(),
    openLearnButtonLink: () => void appSwitchToLink(STARTER_KIT_HELP_URL),
  }
  const show = () => {
    if (isIncomplete || isOrdered) return <StarterKitOrdered {...links} />
    if (!questionnaire || isWaiting || !earlier) return null
    return (
      <StarterKitScreen
        {...links}
        {...typing(query.data)}
        questionnaire={questionnaire}
        initialAnswers={initialAnswers ?? []}
        zeltoId={zeltoId ?? ''}
        planDefinitionName={planDefinitionName}
        outcome={hasFailed ? 'Error' : undefined}
        onSubmit={response => place(() => order(response))}
      />
    )
  }
  const content = show()
  return (
    <LoadedPage {...state}>
      {content && <ContentColumn style={styles.content}>{content}</ContentColumn>}
    </LoadedPage>
  )
}
