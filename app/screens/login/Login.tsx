import { PrivacyPolicyLink } from '@zelto/components/links/PrivacyPolicyLink'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { isIOS } from '@zelto/platform/name'
import { type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { PRIVACY_POLICY_BUTTON } from '../../analytics/vocabulary'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { MAX_CONTENT_WIDTH } from '../../components/layout/ScreenWidth'
import SpacedStack from '../../components/layout/SpacedStack'
import { useKeyboardVisibility } from '../../components/layout/useKeyboardVisibility'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { PRIVACY_POLICY_URL } from '../../settings'
import { CircleBackground } from '../today/CircleBackground'
import { DebugMenuButton } from './DebugMenuButton'
import { LoginForm } from './LoginForm'
import { NotACurrentPatientNotice } from './NotACurrentPatientNotice'
import { useFormReveal } from './useFormReveal'
import { VersionNumber } from './VersionNumber'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  ground: { position: 'absolute', width: '100%', maxWidth: MAX_CONTENT_WIDTH, alignSelf: 'center' },
  logo: { alignItems: 'center' },
  footer: { alignItems: 'center', padding: Space[6] },
})

/**
 * The space above and below the logo: small on the lowest phones, where the form needs the room, and larger on others. While the
 * keyboard is open, there is hardly any, so that "Log in" is in view above it.
 */
const useLogoSpace = () => {
  const more = Math.min(Math.max(0, useWindowDimensions().height - 600) / 5, 60)
  const rest = Math.max(0, more - Space[7])
  return useKeyboardVisibility()
    ? { paddingTop: rest, paddingBottom: rest }
    : { paddingTop: Space[8] + more, paddingBottom: Space[7] + more }
}

/** The content of the login screen: the form, and links for people who aren't patients. */
export const Login = ({ componentId }: ScreenProps) => {
  const { isShown, opacity } = useFormReveal()
  const logoSpace = useLogoSpace()
  const openPrivacyPolicy = () => {
    logClickEvent(PRIVACY_POLICY_BUTTON, getCommonProperties(componentId))
    void appSwitchToLink(PRIVACY_POLICY_URL)
  }
  return (
    <View style={styles.fill}>
      {/* Outside of the scroll view, which would cut it off below the phone's status bar. */}
      <View style={styles.ground}>
        <CircleBackground depth={logoSpace.paddingTop + Sizes.LOGO_SIZE + logoSpace.paddingBottom / 2} />
      </View>
      <ScrollView
        {...scrollBehavior()}
        {...(isIOS() && { keyboardDismissMode: 'interactive' })}
        contentContainerStyle={styles.content}
      >
        <ContentColumn>
          <UnseenHeading message={messages.login} />
          <View style={[styles.logo, logoSpace]}>
            <FontIcon name="icon-zelto-logo" size={Sizes.LOGO_SIZE} color={Colors.oxygenBlue500} />
          </View>
          {isShown && (
            <Animated.View style={{ opacity }}>
              <LoginForm />
            </Animated.View>
          )}
        </ContentColumn>
        <SpacedStack alignItems="center" style={styles.footer}>
          <NotACurrentPatientNotice />
          <VersionNumber />
          <PrivacyPolicyLink onPress={openPrivacyPolicy} />
        </SpacedStack>
      </ScrollView>
      <DebugMenuButton />
    </View>
  )
}
