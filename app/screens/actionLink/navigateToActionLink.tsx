import { type ActionCardListHandle } from '@zelto/experiences/actions/CardListHost'
import { type SingleAction } from '@zelto/experiences/actions/SingleAction'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type RefObject } from 'react'
import {
  dismissAllTJModals,
  dismissBasicModal,
  navigateToBehavioralRoviviScreenerModal,
  navigateToStarterKit,
} from '../../navigation/modals'
import { navigateToLink } from '../../navigation/navigateToLink'
import { NavigationRouter } from '../../navigation/router'
import { StarterKit } from '../supplies/StarterKit'

const STARTER_KIT_PATH = '/request-starter-kit'

/** Opens what an action is about. Its details, from which it may have been opened, close first. */
export const navigateToActionLink = async (
  link: string,
  action: SingleAction,
  cardList?: RefObject<ActionCardListHandle | null>,
): Promise<void> => {
  await dismissBasicModal().catch(() => {})
  const complete = () => cardList?.current?.toggleComplete(action.id, true)
  if (action.type === 'questionnaire' && link.startsWith(STARTER_KIT_PATH))
    await navigateToStarterKit({
      children: <StarterKit patientActionId={action.backendId} onCompleted={complete} />,
      titleText: intlFormatMessage(messages.starterKitTitle),
    })
  else if (action.type === 'questionnaire')
    await navigateToBehavioralRoviviScreenerModal({
      patientActionId: action.backendId,
      fhirQuestionnaireId: link,
      onDismiss: complete,
    })
  else {
    // The treatment journey, in which the action may have been shown, would cover it.
    if (NavigationRouter.isInRoot({ id: link })) await dismissAllTJModals().catch(() => {})
    navigateToLink(link)
  }
}
