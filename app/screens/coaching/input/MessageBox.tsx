import { moveFocus } from '@zelto/platform/keyboardFocus'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import {
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import PATextInput from '../../../components/inputs/PATextInput'
import { useDraft } from '../../../storage/useDraft'
import { CoachingScreenContext } from '../CoachingScreenContext'
import DisableChatInput from './DisableChatInput'

const styles = StyleSheet.create({
  container: { flex: 1, minHeight: Sizes.COMPOSE_BAR_HEIGHT, outlineStyle: 'solid', outlineWidth: 0 },
  input: {
    minHeight: Sizes.COMPOSE_BAR_HEIGHT,
    paddingTop: 13,
    paddingBottom: 13,
    backgroundColor: Theme.messageInputBg,
    verticalAlign: 'top',
  },
  hidden: { display: 'none' },
})

/**
 * The text that the person is writing. It starts with their draft, if the last session has ended by itself.
 *
 * `suggestion` is a text that another screen has passed when it opened the chat. It goes into the box, but never replaces what
 * the person has typed: only an empty text, or an earlier suggestion that they haven't changed.
 */
const useWrittenText = (suggestion: string | null) => {
  const { draft, saveDraft } = useDraft('chatMessage')
  const [text, setText] = useState(draft || suggestion || '')
  /** The last suggestion that went into the box. */
  const inserted = useRef(suggestion)
  // An unchanged suggestion is no draft. Otherwise it would still be there after days, and keep the next one out.
  useEffect(() => saveDraft(text === inserted.current ? '' : text), [saveDraft, text])

  const insertSuggestion = useEffectEvent((newSuggestion: string) => {
    const hasTyped = text !== '' && text !== inserted.current
    if (hasTyped) return
    inserted.current = newSuggestion
    setText(newSuggestion)
  })
  useEffect(() => {
    // The suggestion becomes null after a few seconds. Its text stays in the box.
    if (suggestion) insertSuggestion(suggestion)
  }, [suggestion])
  return [text, setText] as const
}

export interface MessageBoxHandle {
  /** Empties the box, and returns the text that was in it. */
  clear: () => string
  focus: () => void
}

interface Props {
  placeholder: string
  /** Shows a hint in place of the text, which is kept. */
  disabled: boolean
  ref: Ref<MessageBoxHandle>
}

/** The text box for a new message. The text is a state of the box, so that typing doesn't render anything around it. */
export const MessageBox = ({ placeholder, disabled, ref }: Props) => {
  const { body: suggestion } = useContext(CoachingScreenContext)
  const [text, setText] = useWrittenText(suggestion)
  const input = useRef<TextInput>(null)
  const container = useRef<View>(null)

  useImperativeHandle(ref, () => ({
    clear: () => {
      setText('')
      return text
    },
    focus: () => {
      if (!input.current?.isFocused()) input.current?.focus()
    },
  }))

  // A hidden input loses the keyboard focus, which would then start at the top of the page again.
  useLayoutEffect(() => {
    if (disabled && input.current?.isFocused()) moveFocus(container.current)
  }, [disabled])

  return (
    <View ref={container} tabIndex={-1} testID="input-container" style={styles.container}>
      <View style={disabled && styles.hidden}>
        <PATextInput
          withRef={input}
          testID="message-input"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          value={text}
          onChangeText={setText}
          editable={!disabled}
          autoFocus={!!suggestion}
          multiline
          autoGrow
          autoCapitalize="sentences"
          spellCheck
          style={styles.input}
        />
      </View>
      {disabled && <DisableChatInput />}
    </View>
  )
}
