/*
 * Turns a direction into an icon button with an arrow sign and a translated label, while
 * `useTabScroll` decides when it is disabled and what a press does.
 */
import { messages } from '@zelto/translations/messages'
import { Text } from 'react-native'
import { labelStyle } from '../buttons/buttonLook'
import { IconButton } from '../buttons/IconButton'
import { useTheme } from '../styled'

const DIRECTIONS = {
  back: { sign: '←', labelMessage: messages.previous },
  forward: { sign: '→', labelMessage: messages.next },
}

/**
 * Shared by the button and `labelStyle`, so that the sign is styled for the button around it.
 */
const look = { appearance: 'minimal', width: 44 } as const

interface Props {
  direction: keyof typeof DIRECTIONS
  disabled: boolean
  onPress: () => void
}

/** A button beside the tabs of a `NavBar`, which scrolls them. */
export const ScrollArrow = ({ direction, disabled, onPress }: Props) => {
  const { sign, labelMessage } = DIRECTIONS[direction]
  return (
    <IconButton
      {...look}
      disabled={disabled}
      onPress={onPress}
      labelMessage={labelMessage}
      icon={<Text style={labelStyle(useTheme(), look)}>{sign}</Text>}
    />
  )
}
