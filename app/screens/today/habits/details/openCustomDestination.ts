import { navigateToBehavioralRoviviScreenerModal } from '../../../../navigation/modals'
import { navigateToLink } from '../../../../navigation/navigateToLink'
import { type PatientAction } from '../../../../store/patientAction'

/** Where the care team's own button of a habit leads, if anywhere: for a questionnaire, its id. */
export const getCustomDestination = ({ type, customDetails, linkedResource }: PatientAction) => {
  const button = customDetails?.primaryButton
  if (!button) return undefined
  return type !== 'questionnaire' && button.type === 'link' ? button.path : linkedResource?.resourceUri
}

export const openCustomDestination = (
  { type, patientActionId }: PatientAction,
  destination: string,
): void => {
  if (type === 'questionnaire')
    void navigateToBehavioralRoviviScreenerModal({ patientActionId, fhirQuestionnaireId: destination })
  else navigateToLink(destination)
}
