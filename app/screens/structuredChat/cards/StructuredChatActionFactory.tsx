import { captureMessage } from '@zelto/platform/crashReporter'
import { lookupTable } from '@zelto/theme/lookupTable'
import { type StructuredChatAction } from '@zelto/wire/structuredChat'
import { type ComponentType, type ReactNode, useEffect } from 'react'
import { ActionImBack } from './ActionImBack'
import { ActionOpenUrl } from './ActionOpenUrl'
import { ActionSubmit } from './ActionSubmit'
import { ActionSubmitOpenUrl } from './ActionSubmitOpenUrl'

export interface ActionProps {
  action: StructuredChatAction
  /** Marks the action as chosen once it is pressed. Without an index, the person can go on choosing. */
  index?: number
  /** The part of a card that can be pressed, if the action has no title. */
  children?: ReactNode
}

const COMPONENTS = lookupTable<Partial<Record<string, ComponentType<ActionProps>>>>({
  imBack: ActionImBack,
  'Action.Submit': ActionSubmit,
  'Action.OpenUrl': ActionOpenUrl,
  'Action.SubmitOpenUrl': ActionSubmitOpenUrl,
})

const UnknownAction = ({ type }: { type: string }) => {
  useEffect(
    () => captureMessage('Invalid structured chat action', { level: 'info', extra: { type } }),
    [type],
  )
  return null
}

/**
 * A component for whatever the person can press in the bot's messages: a quick reply, a button of a card, or a part of a card.
 * The bot sends its `type`. An unknown type shows nothing, and is reported.
 */
export const StructuredChatActionFactory = (props: ActionProps) => {
  const { type } = props.action
  const Action = COMPONENTS[type]
  return Action ? <Action {...props} /> : <UnknownAction type={type} />
}
