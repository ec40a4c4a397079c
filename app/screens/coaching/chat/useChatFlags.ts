import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useState } from 'react'
import { featureFlagKeys } from '../../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../../flags/flagClient'

const ALL_OFF = { canLoadNewer: false, showsHint: false, blocksInput: false }

const read = (key: keyof typeof featureFlagKeys) =>
  ZeltoLaunchDarklyClient.getBooleanFlagWithReason(featureFlagKeys[key], false)

const readFlags = async (): Promise<typeof ALL_OFF> => {
  const [canLoadNewer, showsHint, blocksInput] = await Promise.all([
    read('assistant_chat_messages'),
    read('show_chat_animated_prompt_user_response'),
    read('block_chatinput_when_user_is_prompted'),
  ])
  return { canLoadNewer, showsHint, blocksInput }
}

/** The feature flags of the chat. Until they are read, all are off. */
export const useChatFlags = () => {
  const [flags, setFlags] = useState(ALL_OFF)
  useEffect(() => void readFlags().then(setFlags, captureException), [])
  return flags
}
