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

/**
 * Opens what an action of the care team asks for. What `link` contains depends on that:
 *
 * | the action asks for         | `link`                                     |
 * | --------------------------- | ------------------------------------------ |
 * | a questionnaire             | the questionnaire's id                     |
 * | an order of the starter kit | a path that begins with `STARTER_KIT_PATH` |
 * | anything else               | the address or path of a page              |
 *
 * A modal with the details of the action is closed first. A questionnaire or an order marks the action as complete in the
 * `cardList`, but only once the back end has accepted it.
 */
export const navigateToActionLink = async (
  link: string,
  action: SingleAction,
  cardList?: RefObject<ActionCardListHandle | null>,
): Promise<void> => {
  // Rejects if the details aren't open.
  await dismissBasicModal().catch(() => {})

  if (action.type !== 'questionnaire') {
    // The modals of the treatment journey may be open, and would cover a page that isn't a modal itself.
    if (NavigationRouter.isInRoot({ id: link })) await dismissAllTJModals().catch(() => {})
    navigateToLink(link)
    return
  }

  // An action that is complete already can't be toggled any more, so a second submission changes nothing.
  const isImmediate = true
  const markAsComplete = () => cardList?.current?.toggleComplete(action.id, isImmediate)
  // The back end also calls the order of the starter kit a questionnaire.
  if (link.startsWith(STARTER_KIT_PATH))
    await navigateToStarterKit({
      children: <StarterKit patientActionId={action.backendId} onCompleted={markAsComplete} />,
      titleText: intlFormatMessage(messages.starterKitTitle),
    })
  else
    await navigateToBehavioralRoviviScreenerModal({
      patientActionId: action.backendId,
      fhirQuestionnaireId: link,
      // Despite its name, only called after the answers were accepted.
      onDismiss: markAsComplete,
    })
}
