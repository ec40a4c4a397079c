/*
 * Hands the form `AboutYou` to `HistoryPage`, which adds the scrolling, the applicant's records
 * and the draft.
 */
import { AboutYou } from '@zelto/experiences/roviviHistory/AboutYou'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/enrollment'
import { useMainScreen } from '../../../navigation/screenTracking'
import { encryptedFlags } from '../../../storage/encryptedItems'
import { HistoryPage } from './HistoryPage'

/** The first part of an applicant's health history. */
const AboutYouScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // The flag belongs to this form alone. With the one of `RoviviProfileScreen`, the two forms
  // would share a draft.
  return <HistoryPage flow={AboutYou} draftFlag={encryptedFlags.unsentAboutYou} />
}
AboutYouScreen.options = { topBar: { visible: true, title: { text: messages.aboutYouHeader } } }

export default AboutYouScreen
