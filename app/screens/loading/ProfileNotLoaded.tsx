import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { WarningSign } from '../../components/notices/ErrorOverlay'
import { UnseenHeading } from '../../components/text/UnseenHeading'

const styles = StyleSheet.create({
  screen: { justifyContent: 'center', gap: Space[6] },
  text: { textAlign: 'center' },
})

interface Props {
  /** Whether "Try Again" has failed, too. The text then asks the person to start the app again. */
  isFinal: boolean
  onTryAgain: () => void
  onLogOut: () => void
}

/** Says that the profile couldn't be loaded after the login, and what the person can do. */
export const ProfileNotLoaded = ({ isFinal, onTryAgain, onLogOut }: Props) => (
  <ContentColumn style={styles.screen}>
    <UnseenHeading message={messages.profileNotLoaded} />
    <WarningSign />
    <AppText
      accessibilityRole="alert"
      message={isFinal ? messages.connectionStillFails : messages.connectionFailed}
      style={styles.text}
    />
    {/* Both are always there: a second press on "Try Again" must never meet "Log out", which deletes the saved login. */}
    <AppButton type="secondary" labelMessage={messages.tryAgain} onPress={onTryAgain} />
    <AppButton type="secondary" labelMessage={messages.logOut} onPress={onLogOut} />
  </ContentColumn>
)
