import { captureException } from '@zelto/platform/crashReporter'
import { mergeOptions } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { TODAY_TAB, ZELTO_ASSISTANT_BUTTON } from '../../navigation/screenIds'

const readFlag = (key: keyof typeof featureFlagKeys) =>
  ZeltoLaunchDarklyClient.getBooleanFlag(featureFlagKeys[key], false)

const showButton = async (componentId: string, tabId: string) => {
  if (!(await readFlag('assistant_enabled'))) return
  const passProps = {
    parentComponentName: tabId,
    enableZeltoAssistantTooltip: tabId === TODAY_TAB && (await readFlag('show_zelto_assistant_tooltip')),
  }
  mergeOptions(componentId, {
    topBar: { visible: true, title: { component: { name: ZELTO_ASSISTANT_BUTTON, passProps } } },
  })
}

/**
 * Shows the button that opens the assistant in the top bar of a screen, if its feature flag is on. The button takes the place of
 * the title, which screen readers still use as the name of the screen. `tabId` is the id of the tab that contains the screen.
 */
export const useAssistantButton = (componentId: string, tabId: string) =>
  useEffect(() => void showButton(componentId, tabId).catch(captureException), [componentId, tabId])
