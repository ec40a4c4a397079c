import { type ActionCardListHandle } from '@zelto/experiences/actions/ActionCardList'
import { type SingleAction } from '@zelto/experiences/actions/SingleAction'
import { AppText } from '@zelto/theme/AppText'
import { GutterView } from '@zelto/theme/GutterView'
import { messages } from '@zelto/translations/messages'
import { type RefObject } from 'react'
import {
  dismissAllTJModals,
  dismissBasicModal,
  navigateToBehavioralRoviviScreenerModal,
  navigateToStarterKit,
} from '../../navigation/modals'
import { navigateToLink } from '../../navigation/navigateToLink'
import { NavigationRouter } from '../../navigation/router'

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
      // The form for the order is still to be built.
      children: (
        <GutterView>
          <AppText message={messages.notAvailableYet} />
        </GutterView>
      ),
      titleText: 'Order Your Starter Kit',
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
