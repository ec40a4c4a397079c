import { navigateToBehavioralRoviviScreenerModal } from '../../../../navigation/modals'
import { navigateToLink } from '../../../../navigation/navigateToLink'
import { type PatientAction } from '../../../../store/patientAction'

/**
 * The care team can give a habit a button of its own. Returns where that button leads: the path of a screen, or for a
 * questionnaire its id. Undefined if there is no button or no destination.
 */
export const getCustomDestination = ({ type, customDetails, linkedResource }: PatientAction) => {
  const button = customDetails?.primaryButton
  if (!button) return undefined
  const hasOwnPath = type !== 'questionnaire' && button.type === 'link'
  return hasOwnPath ? button.path : linkedResource?.resourceUri
}

/** Opens a destination that `getCustomDestination` has returned for this habit. */
export const openCustomDestination = (
  { type, patientActionId }: PatientAction,
  destination: string,
): void => {
  if (type === 'questionnaire')
    void navigateToBehavioralRoviviScreenerModal({ patientActionId, fhirQuestionnaireId: destination })
  else navigateToLink(destination)
}
