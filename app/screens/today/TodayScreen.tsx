import { captureException } from '@zelto/platform/crashReporter'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { mergeOptions, type ScreenProps, useAppeared } from '@zelto/platform/navigation'
import { tID } from '@zelto/utils/testId'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { TODAY_TAB, ZELTO_ASSISTANT_BUTTON, ZELTO_WORDMARK } from '../../navigation/screenIds'
import { useMainScreen } from '../../navigation/screenTracking'
import { useMoreMenu } from '../menu/moreMenu'
import { Today } from './Today'

const styles = StyleSheet.create({ screen: { flex: 1 } })

const readFlag = (key: keyof typeof featureFlagKeys) =>
  ZeltoLaunchDarklyClient.getBooleanFlag(featureFlagKeys[key], false)

/** Replaces the title by the button that opens the assistant, for people who have it. */
const showAssistant = async (componentId: string) => {
  if (!(await readFlag('assistant_enabled'))) return
  const passProps = {
    enableZeltoAssistantTooltip: await readFlag('show_zelto_assistant_tooltip'),
    parentComponentName: TODAY_TAB,
  }
  mergeOptions(componentId, {
    topBar: { visible: true, title: { component: { name: ZELTO_ASSISTANT_BUTTON, passProps } } },
  })
}

/** The patient's home. */
const TodayScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  useMoreMenu(componentId)
  useAppeared(hideKeyboard)
  useEffect(() => void showAssistant(componentId).catch(captureException), [componentId])
  return (
    <View testID={tID('today-container')} style={styles.screen}>
      <Today />
    </View>
  )
}
TodayScreen.options = {
  topBar: { visible: true, title: { component: { name: ZELTO_WORDMARK } } },
  sideMenu: { left: { visible: false } },
}

export default TodayScreen
