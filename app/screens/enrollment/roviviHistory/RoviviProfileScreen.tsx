import { RoviviProfile } from '@zelto/experiences/roviviHistory/RoviviProfile'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/enrollment'
import { useMainScreen } from '../../../navigation/screenTracking'
import { encryptedFlags } from '../../../storage/encryptedItems'
import { HistoryPage } from './HistoryPage'

const RoviviProfileScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return <HistoryPage flow={RoviviProfile} draftFlag={encryptedFlags.unsentRoviviProfile} />
}
RoviviProfileScreen.options = { topBar: { visible: true, title: { text: messages.roviviProfileTitle } } }

export default RoviviProfileScreen
