/*
 * Draws a round icon that screen readers take for an image with a label. The name picks the
 * drawing and its message together, and the context tells whether the column around it was chosen.
 * Outside such a column the context is false, so the plain colours apply.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Colors } from '@zelto/theme/colors'
import { CHAT_SVGS } from '@zelto/theme/iconMaps'
import { lookupTable } from '@zelto/theme/lookupTable'
import { messages } from '@zelto/translations/messages'
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { StructuredChatSelectedContext } from './StructuredChatRowContext'

const thumbsUp = { Drawing: CHAT_SVGS.ThumbsUp, message: messages.thumbsUp }
const thumbsDown = { Drawing: CHAT_SVGS.ThumbsDown, message: messages.thumbsDown }
/**
 * The keys are the names that the bot sends. A new icon needs its drawing and its message, so that
 * it can't lack a label.
 */
const ICONS = lookupTable<Partial<Record<string, typeof thumbsUp>>>({ thumbsUp, thumbsDown })

const styles = StyleSheet.create({
  circle: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    borderWidth: 1,
    borderColor: Colors.calciumBlue500,
    backgroundColor: Colors.white,
  },
  selected: { backgroundColor: Colors.calciumBlue500, borderColor: Colors.calciumBlue700 },
})

/**
 * An icon in a card of the bot, in stronger colours once the person has chosen the column that has it. An unknown name shows
 * nothing.
 */
export const StructuredChatIcon = ({ name = '' }: { name?: string }) => {
  const isSelected = useContext(StructuredChatSelectedContext)
  const icon = ICONS[name]
  // This hook has to run before the early return, because React needs the same hooks on each
  // render, even if the name changes to an unknown one.
  const label = useMessageText(icon?.message)
  if (!icon) return null
  const { Drawing } = icon
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      style={[styles.circle, isSelected && styles.selected]}
    >
      <Drawing width={28} height={28} fill={isSelected ? Colors.calciumBlue100 : Colors.calciumBlue500} />
    </View>
  )
}
