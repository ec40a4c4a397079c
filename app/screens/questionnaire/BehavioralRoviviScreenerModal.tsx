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

// After a session that has ended by itself the person comes back to go on.
addLogoutCleanup(async ({ reason }) => reason !== 'end' && submissions.clear())

const VIEW = {
  screen_name: ViewableElement.BehavioralRoviviScreener,
  screen_path: '/actions/screener',
  duration: -1,
}

interface Props extends ScreenProps {
  // A link may open the modal without them.
  patientActionId?: string
  fhirQuestionnaireId?: string
  /** Marks the action as complete: called once the answers are accepted, and never if they aren't. */
  onDismiss?: () => void
}

/** Asks how the patient is doing. It can't be left before its end, but closes by itself whenever it can't go on. */
const BehavioralRoviviScreenerModal = ({
  componentId,
  patientActionId,
  fhirQuestionnaireId,
  onDismiss,
}: Props) => {
  useModalScreen(componentId, VIEW)
  useEffect(() => onHardwareBack(() => true), [])
  const close = useCloseScreen()
  const dispatch = useDispatch()
  const [onFailed] = useState(() => dispatch(questionnaireFailure()))

  const hasIds = !!patientActionId && !!fhirQuestionnaireId
  const closeEmpty = useEffectEvent(() => {
    onFailed('load')
    close()
  })
  useEffect(() => {
    if (!hasIds) closeEmpty()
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
      onCompleted={onDismiss}
      onFailed={onFailed}
    />
  )
}
BehavioralRoviviScreenerModal.options = { topBar: { visible: false }, staysUpright: true }

export default BehavioralRoviviScreenerModal
