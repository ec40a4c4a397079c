/*
 * Hands the form `RoviviProfile` to `HistoryPage`, together with the name of the encrypted item
 * for its draft.
 */
import { RoviviProfile } from '@zelto/experiences/roviviHistory/RoviviProfile'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../../navigation/screenTracking'
import { encryptedFlags } from '../../../storage/encryptedItems'
import { HistoryPage } from './HistoryPage'

/** The second part of an applicant's health history. */
const RoviviProfileScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // `HistoryPage` renders the form once `useFormDraft` has a draft for this flag; until then the
  // page stays empty.
  return <HistoryPage flow={RoviviProfile} draftFlag={encryptedFlags.unsentRoviviProfile} />
}
RoviviProfileScreen.options = { topBar: { visible: true, title: { text: messages.roviviProfileTitle } } }

export default RoviviProfileScreen
