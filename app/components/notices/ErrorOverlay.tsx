import { useMessageText } from '@zelto/components/text/useMessageText'
import { dragBehavior } from '@zelto/platform/keyboard'
import { followLink } from '@zelto/platform/links/followLink'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { NavigationRouter } from '../../navigation/router'
import { CONTACT_SUPPORT_SCREEN_ID } from '../../navigation/screenIds'
import { SUPPORT_EMAIL } from '../../settings'
import AppButton from '../buttons/AppButton'
import { ContentColumn } from '../layout/ContentColumn'
import SpacedStack from '../layout/SpacedStack'

// The second character asks for a plain glyph instead of an emoji.
const WARNING_SIGN = '\u26A0\uFE0E'

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: Theme.backgroundColor },
  page: { flexGrow: 1 },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: Space[4] },
  sign: {
    minHeight: 60,
    fontSize: FontSize[11],
    color: Colors.phosphorousOrange500,
    textAlign: 'center',
    marginBottom: -Space[4],
  },
  message: { ...FontWeight.semibold, textAlign: 'center' },
  help: { fontSize: FontSize[5], textAlign: 'center', marginBottom: Space[4] },
})

/** Stands above the text of a page that couldn't be loaded. */
export const WarningSign = () => <AppText style={styles.sign}>{WARNING_SIGN}</AppText>

const contactSupport = () => {
  const target = { id: CONTACT_SUPPORT_SCREEN_ID }
  // Before there are tabs, no screen leads to support.
  if (!NavigationRouter.isLoading && NavigationRouter.isInRoot(target)) NavigationRouter.navigateTo(target)
  else void followLink(`mailto:${SUPPORT_EMAIL}`)
}

interface Props {
  message?: ZeltoIntlMessage
  style?: StyleProp<ViewStyle>
  isRefreshing?: boolean
  /** Adds a button to try again. */
  onRefresh?: () => void
  /** Further buttons. */
  children?: ReactNode
}

/** Covers its parent with an error message. */
const ErrorOverlay = ({ message = messages.oopsError, style, isRefreshing, onRefresh, children }: Props) => (
  // On a phone on its side, the last button would be below the page's end.
  <ScrollView {...dragBehavior()} style={[styles.overlay, style]} contentContainerStyle={styles.page}>
    <ContentColumn fills={false} style={styles.content}>
      <SpacedStack>
        <WarningSign />
        {/* Most of what it covers shows no other heading. */}
        <AppText accessibilityRole="header" style={styles.message}>
          {useMessageText(message)}
        </AppText>
        <AppText message={messages.contactIfProblemPersists} style={styles.help} />
        {onRefresh && (
          <AppButton
            type="secondary"
            labelMessage={messages.tryAgain}
            isLoading={isRefreshing}
            onPress={onRefresh}
          />
        )}
        <AppButton
          type="secondary"
          labelMessage={messages.patientProfileContactSupport}
          onPress={contactSupport}
        />
        {children}
      </SpacedStack>
    </ContentColumn>
  </ScrollView>
)

export default ErrorOverlay
