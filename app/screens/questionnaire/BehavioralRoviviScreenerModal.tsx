import { BehavioralRoviviScreener } from '@zelto/experiences/questionnaire/BehavioralRoviviScreener'
import { submissions } from '@zelto/experiences/questionnaire/submissions'
import { onHardwareBack, type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { questionnaireFailure } from '../../actions/questionnaireFailure'
import { ViewableElement } from '../../analytics/elements'
import { addLogoutCleanup } from '../../api/logoutCleanups'
import { navigateTo } from '../../navigation/router'
import { useModalScreen } from '../../navigation/screenTracking'
import { useDispatch } from '../../store/hooks'
import { followUpPictures } from './followUpPictures'

addLogoutCleanup(async ({ reason }) => {
  // The same person will probably log in again, and needs the answers that couldn't be sent yet.
  const hasSessionExpired = reason === 'end'
  if (!hasSessionExpired) submissions.clear()
})

const VIEW = {
  screen_name: ViewableElement.BehavioralRoviviScreener,
  screen_path: '/actions/screener',
  duration: -1,
}

interface Props extends ScreenProps {
  /** The id of the action that asks for the questionnaire. */
  patientActionId?: string
  fhirQuestionnaireId?: string
  /** Despite its name, only called once the back end has accepted the answers. The list of actions then shows the action as complete. */
  onDismiss?: () => void
}

/**
 * A questionnaire about the patient's well-being ("behavioral screener"). The patient can't close it before its end. If it can't load or
 * continue, it closes by itself.
 */
const BehavioralRoviviScreenerModal = ({
  componentId,
  patientActionId,
  fhirQuestionnaireId,
  onDismiss: onCompleted,
}: Props) => {
  useModalScreen(componentId, VIEW)
  useEffect(() => onHardwareBack(() => true), [])
  const close = useCloseScreen()
  const dispatch = useDispatch()
  const [onFailed] = useState(() => dispatch(questionnaireFailure()))

  // A link may open this modal without the ids. The modal then closes with an alert, as after a failed load.
  const hasIds = !!patientActionId && !!fhirQuestionnaireId
  const closeWithAlert = useEffectEvent(() => {
    onFailed('load')
    close()
  })
  useEffect(() => {
    if (!hasIds) closeWithAlert()
  }, [hasIds])
  if (!hasIds) return null
  return (
    <BehavioralRoviviScreener
      patientActionId={patientActionId}
      fhirQuestionnaireId={fhirQuestionnaireId}
      imageMap={followUpPictures}
      navigationFn={path => {
        close()
        navigateTo({ id: path })
      }}
      dismissFn={close}
      onCompleted={onCompleted}
      onFailed={onFailed}
    />
  )
}
BehavioralRoviviScreenerModal.options = { topBar: { visible: false } }

export default BehavioralRoviviScreenerModal
