import { useMessageText } from '@zelto/components/text/useMessageText'
import { platformName } from '@zelto/platform/name'
import { type PickedPictures } from '@zelto/platform/pictures'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { fetchCarePlan } from '../../../actions/carePlan'
import { handleImagePickerError } from '../../../actions/pictures/imagePicker'
import PATextInput from '../../../components/inputs/PATextInput'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectAccountType } from '../../../store/slices/user'
import { selectUserCareTeam } from '../../../store/slices/userCareTeam'
import CoachBanner from '../CoachBanner'
import { CoachingScreenContext } from '../CoachingScreenContext'
import { barStyles } from './barStyles'
import CameraButton from './CameraButton'
import DisableChatInput from './DisableChatInput'
import { getPlaceholderValue } from './getPlaceholderValue'
import HideKeyboardButton from './HideKeyboardButton'
import { useKeyboardVisibility } from './useKeyboardVisibility'
import { useSwapStyle } from './useSwapStyle'

const styles = StyleSheet.create({
  bar: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Space[3], minHeight: Sizes.COMPOSE_BAR_HEIGHT },
  container: { flex: 1, minHeight: Sizes.COMPOSE_BAR_HEIGHT },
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

export interface ChatInputProps {
  /** Gets the text, which may be empty, the time, and the address of a photo. Nobody waits for it. */
  sendChatMessage: (text: string, sentOn: Date, picture: string | null) => void
  /** An option of a message has to be chosen first. */
  disabled?: boolean
  coachBannerEnabled?: boolean
  displayCoachBanner?: boolean
}

/** The bar below the chat, in which a person writes. It keeps the text itself, so that a key draws nothing else anew. */
const ChatInput = ({
  sendChatMessage,
  disabled = false,
  coachBannerEnabled = true,
  displayCoachBanner = false,
}: ChatInputProps) => {
  const dispatch = useDispatch()
  const { body } = useContext(CoachingScreenContext)
  const accountType = useSelector(selectAccountType)
  const careTeam = useSelector(selectUserCareTeam)
  const isKeyboardVisible = useKeyboardVisibility()
  const cameraStyle = useSwapStyle(!isKeyboardVisible)
  const keyboardStyle = useSwapStyle(isKeyboardVisible)
  const sendLabel = useMessageText(messages.sendMessage)
  const input = useRef<TextInput>(null)
  const [text, setText] = useState(body ?? '')
  const latestText = useLatest(text)
  const [knownBody, setKnownBody] = useState(body)
  if (body !== knownBody) {
    setKnownBody(body)
    // What the person has typed stays.
    if (body && !text) setText(body)
  }

  useEffect(() => {
    void dispatch(fetchCarePlan())
  }, [dispatch])

  const send = (picture: string | null = null) => {
    if (!latestText.current && !picture) return
    sendChatMessage(latestText.current, new Date(), picture)
    setText('')
  }

  const handleImageSelection = (response: PickedPictures) => {
    if (response.didCancel) return
    handleImagePickerError(response)
    const uri = response.assets?.[0]?.uri
    if (uri) send(uri)
  }

  const { permanentCoach, coveringCoach } = careTeam ?? {}
  const placeholder = getPlaceholderValue(permanentCoach, coveringCoach, accountType)
  return (
    <View style={styles.bar}>
      <CoachBanner
        coach={coveringCoach ?? permanentCoach}
        isVisible={coachBannerEnabled && displayCoachBanner && !isKeyboardVisible}
      />
      <View style={styles.row}>
        {isKeyboardVisible ? (
          <HideKeyboardButton style={keyboardStyle} />
        ) : (
          <CameraButton {...{ disabled, handleImageSelection }} style={cameraStyle} />
        )}
        <View testID="input-container" style={styles.container}>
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
        <View style={barStyles.button}>
          <IconButton
            testID="send-button"
            accessibilityLabel={sendLabel}
            name="arrow-right"
            size="small"
            state={disabled ? 'disabled' : 'default'}
            onPress={() => {
              send()
              // In a browser the press has moved the focus to the button.
              if (platformName === 'web') input.current?.focus()
            }}
          />
        </View>
      </View>
    </View>
  )
}

export default ChatInput
