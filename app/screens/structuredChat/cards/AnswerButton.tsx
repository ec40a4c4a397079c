import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type ReactNode, useContext } from 'react'
import { StyleSheet } from 'react-native'
import { StructuredChatRowContext, StructuredChatSelectedContext } from './StructuredChatRowContext'

const styles = StyleSheet.create({
  title: { minHeight: Sizes.BTN_MIN_HEIGHT, justifyContent: 'center' },
  titleText: { textAlign: 'right', textDecorationLine: 'underline' },
  notChosen: { opacity: 0.5 },
})

interface Props {
  title?: string
  /** The button's place among those of the card. Without an index, the button never looks chosen. */
  index?: number
  onPress: () => void
  /** Shown if there is no title. */
  children?: ReactNode
}

/** A button of a card, with which the person answers the bot. After a choice, all buttons of the card are disabled. */
export const AnswerButton = ({ title, index, onPress, children }: Props) => {
  const { choice } = useContext(StructuredChatRowContext)
  const press = useSinglePress(onPress)
  if (!title && !children) return null

  const isOpen = choice === 'open'
  const isChosen = choice === index
  return (
    <PressTarget
      accessibilityRole="button"
      aria-pressed={isOpen ? undefined : isChosen}
      disabled={!isOpen}
      pressedOpacity={0.5}
      onPress={press}
      style={[!!title && styles.title, !isOpen && !isChosen && styles.notChosen]}
    >
      {title ? (
        <AppText color={isChosen ? 'oxygenBlue700' : undefined} style={styles.titleText}>
          {title}
        </AppText>
      ) : (
        <StructuredChatSelectedContext.Provider value={isChosen}>
          {children}
        </StructuredChatSelectedContext.Provider>
      )}
    </PressTarget>
  )
}
