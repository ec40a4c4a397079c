import { PrivacyPolicyLink } from '@zelto/components/links/PrivacyPolicyLink'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { isIOS } from '@zelto/platform/name'
import { type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { PRIVACY_POLICY_BUTTON } from '../../analytics/vocabulary'
import { ContentColumn } from '../../components/layout/ContentColumn'
import SpacedStack from '../../components/layout/SpacedStack'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { PRIVACY_POLICY_URL } from '../../settings'
import { DebugMenuButton } from './DebugMenuButton'
import { LoginForm } from './LoginForm'
import { NotACurrentPatientNotice } from './NotACurrentPatientNotice'
import { useFormReveal } from './useFormReveal'
import { VersionNumber } from './VersionNumber'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  logo: { alignItems: 'center', paddingTop: Space[8], paddingBottom: Space[7] },
  footer: { alignItems: 'center', padding: Space[6] },
})

/** The content of the login screen: the form, and links for people who aren't patients. */
export const Login = ({ componentId }: ScreenProps) => {
  const { isShown, opacity } = useFormReveal()
  const openPrivacyPolicy = () => {
    logClickEvent(PRIVACY_POLICY_BUTTON, getCommonProperties(componentId))
    void appSwitchToLink(PRIVACY_POLICY_URL)
  }
  return (
    <View style={styles.fill}>
      <ScrollView
        {...scrollBehavior()}
        {...(isIOS() && { keyboardDismissMode: 'interactive' })}
        contentContainerStyle={styles.content}
      >
        <ContentColumn>
          <UnseenHeading message={messages.login} />
          <View style={styles.logo}>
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
