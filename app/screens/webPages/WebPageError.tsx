/*
 * Fills the place of a web view with a warning, a short text and a button for `address`.
 * `SitePage` and `WebviewScreen` hand it to their web view as `error`. `ZeltoWebview` renders it
 * directly when its `url` can't be resolved, and then passes the website's own address, so that
 * the button still has one to open.
 */
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { WarningSign } from '../../components/notices/ErrorOverlay'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { justifyContent: 'center', gap: Space[4] },
  text: { textAlign: 'center' },
})

/** Replaces a web page that couldn't be loaded. A button opens the page outside the app. */
export const WebPageError = ({ address }: { address: string }) => (
  <View style={styles.page}>
    <ContentColumn style={styles.content}>
      <WarningSign />
      <AppText message={messages.webPageNotLoaded} style={styles.text} />
      <AppButton
        type="plainText"
        labelMessage={messages.goToWebPage}
        onPress={() => void appSwitchToLink(address)}
      />
    </ContentColumn>
  </View>
)
