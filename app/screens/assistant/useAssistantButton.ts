import { captureException } from '@zelto/platform/crashReporter'
import { mergeOptions } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { TODAY_TAB, ZELTO_ASSISTANT_BUTTON } from '../../navigation/screenIds'

const readFlag = (key: keyof typeof featureFlagKeys) =>
  ZeltoLaunchDarklyClient.getBooleanFlag(featureFlagKeys[key], false)

const showButton = async (componentId: string, tab: string) => {
  if (!(await readFlag('assistant_enabled'))) return
  const passProps = {
    parentComponentName: tab,
    enableZeltoAssistantTooltip: tab === TODAY_TAB && (await readFlag('show_zelto_assistant_tooltip')),
  }
  mergeOptions(componentId, {
    topBar: { visible: true, title: { component: { name: ZELTO_ASSISTANT_BUTTON, passProps } } },
  })
}

/**
 * Puts the button that opens the assistant in place of the title, for people who have it. `tab` is the id of the stack that
 * the screen is on. Screen readers still call the screen by the text of its title.
 */
export const useAssistantButton = (componentId: string, tab: string) =>
  useEffect(() => void showButton(componentId, tab).catch(captureException), [componentId, tab])
