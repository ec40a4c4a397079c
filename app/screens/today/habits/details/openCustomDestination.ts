import { navigateToBehavioralRoviviScreenerModal } from '../../../../navigation/modals'
import { navigateToLink } from '../../../../navigation/navigateToLink'
import { type PatientAction } from '../../../../store/patientAction'

/**
 * The care team can give a habit a button of its own. Returns its label, and where it leads: the path of a screen, or for a
 * questionnaire its id. Returns undefined if there is no such button, or if it leads nowhere.
 */
export const getCustomButton = ({ type, customDetails, linkedResource }: PatientAction) => {
  const button = customDetails?.primaryButton
  if (!button) return undefined
  const hasOwnPath = type !== 'questionnaire' && button.type === 'link'
  const destination = hasOwnPath ? button.path : linkedResource?.resourceUri
  return destination ? { label: button.label, destination } : undefined
}

/** Opens the destination of a habit's own button (`getCustomButton`). */
export const openCustomDestination = (
  { type, patientActionId }: PatientAction,
  destination: string,
): void => {
  if (type === 'questionnaire')
    void navigateToBehavioralRoviviScreenerModal({ patientActionId, fhirQuestionnaireId: destination })
  else navigateToLink(destination)
}
