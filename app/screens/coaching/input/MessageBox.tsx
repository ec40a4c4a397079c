import { moveFocus } from '@zelto/platform/keyboardFocus'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import {
  type Ref,
  useContext,
  useEffect,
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
  box: {
    minHeight: Sizes.COMPOSE_BAR_HEIGHT,
    paddingTop: 13,
    paddingBottom: 13,
    borderWidth: 1,
    backgroundColor: Theme.messageInputBg,
    verticalAlign: 'top',
  },
  hidden: { display: 'none' },
})

export interface MessageBoxHandle {
  /** Gives the text, and empties the box. */
  takeText: () => string
  focus: () => void
}

interface Props {
  placeholder: string
  disabled: boolean
  ref: Ref<MessageBoxHandle>
}

/** The box for a message. It keeps the text itself, so that a key draws nothing else anew. */
export const MessageBox = ({ placeholder, disabled, ref }: Props) => {
  const { body } = useContext(CoachingScreenContext)
  const input = useRef<TextInput>(null)
  const container = useRef<View>(null)
  const { draft, saveDraft } = useDraft('chatMessage')
  const [text, setText] = useState(draft || body || '')
  useEffect(() => saveDraft(text), [saveDraft, text])
  const [knownBody, setKnownBody] = useState(body)
  // What was last put into the box. The context takes it back after a while.
  const [filledBody, setFilledBody] = useState(body)
  if (body !== knownBody) {
    setKnownBody(body)
    // What the person has typed stays.
    if (body && (!text || text === filledBody)) {
      setText(body)
      setFilledBody(body)
    }
  }
  useImperativeHandle(
    ref,
    () => ({
      takeText: () => {
        setText('')
        return text
      },
      focus: () => {
        if (!input.current?.isFocused()) input.current?.focus()
      },
    }),
    [text],
  )
  // The hidden box can't keep the focus.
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
          autoFocus={!!body}
          multiline
          autoGrow
          autoCapitalize="sentences"
          spellCheck
          style={styles.box}
        />
      </View>
      {disabled && <DisableChatInput />}
    </View>
  )
}
