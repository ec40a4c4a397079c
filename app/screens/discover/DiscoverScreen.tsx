/*
 * Lays out the Discover content in a centred column that fills the height of the screen, and gives
 * the screen's componentId to the hooks for tracking and the assistant button. The optional
 * resourcePath goes straight through to Discover as its active tab, without any check here, so an
 * unknown name or undefined reaches Discover as it is.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { DISCOVER_TAB } from '../../navigation/screenIds'
import { useMainScreen } from '../../navigation/screenTracking'
import { useAssistantButton } from '../assistant/useAssistantButton'
import { getMoreMenuButton } from '../menu/moreMenu'
import { Discover } from './Discover'

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundColor },
  column: { flex: 1, alignSelf: 'center' },
})

interface Props extends ScreenProps {
  /** The name of the tab that opens first, such as "bookmarks". */
  resourcePath?: string
}

/** The tab "Discover" of the app. */
const DiscoverScreen = ({ componentId, resourcePath }: Props) => {
  useMainScreen(componentId)
  useAssistantButton(componentId, DISCOVER_TAB)
  return (
    <View testID={tID('discover-container')} style={styles.screen}>
      <ScreenWidth style={styles.column}>
        <Discover activeTab={resourcePath} />
      </ScreenWidth>
    </View>
  )
}
// These belong to the component and not to a render, so getMoreMenuButton() runs once, when the
// module loads.
DiscoverScreen.options = {
  topBar: { visible: true, title: { text: messages.discover }, leftButtons: [getMoreMenuButton()] },
  sideMenu: { left: { visible: false } },
}

export default DiscoverScreen
