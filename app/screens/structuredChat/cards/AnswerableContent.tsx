import { isKeyboardFocusShown, moveFocus } from '@zelto/platform/keyboardFocus'
import { Space } from '@zelto/theme/space'
import { type StructuredChatActivity } from '@zelto/wire/structuredChat'
import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  sendStructuredChatMessage,
  type StructuredChatAnswer,
} from '../../../actions/structuredChat/sendStructuredChatMessage'
import { useDispatch } from '../../../store/hooks'
import { type Choice, StructuredChatRowContext } from './StructuredChatRowContext'

const styles = StyleSheet.create({ content: { marginTop: Space[4] } })

export interface AnswerProps {
  choice?: Choice
  /** Called after each answer. The caller stores the choice, and passes it as `choice` from then on. */
  onChoose: (activityId: string, choice: Choice) => void
  /** What the person has typed into the card, by the ids of its text inputs. */
  inputs?: Record<string, string>
  onInput: (activityId: string, inputId: string, text: string) => void
}

interface Props extends AnswerProps {
  activity: StructuredChatActivity
  /** The cards or quick replies of the activity. */
  children: ReactNode
}

/** Lets the person answer an activity of the bot by its cards or quick replies, which use `StructuredChatRowContext` for that. */
export const AnswerableContent = ({
  activity: { id, conversation },
  choice = 'open',
  onChoose,
  inputs = {},
  onInput,
  children,
}: Props) => {
  const dispatch = useDispatch()
  const view = useRef<View>(null)

  const sendAnswer = (answer: StructuredChatAnswer, index?: number) => {
    void dispatch(sendStructuredChatMessage(answer, conversation))
    // The pressed button gets disabled, and would lose the keyboard focus.
    if (isKeyboardFocusShown()) moveFocus(view.current)
    // Parts of a card that have no index can be pressed again, and leave the buttons as they are.
    onChoose(id, index ?? 'open')
  }
  const setInput = (inputId: string, text: string) => onInput(id, inputId, text)

  return (
    <StructuredChatRowContext.Provider value={{ choice, sendAnswer, inputs, setInput }}>
      <View ref={view} tabIndex={-1} style={styles.content}>
        {children}
      </View>
    </StructuredChatRowContext.Provider>
  )
}
