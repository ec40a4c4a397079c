import { useMessageText } from '@zelto/components/text/useMessageText'
import { platformName } from '@zelto/platform/name'
import { type PickedPictures } from '@zelto/platform/pictures'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { keepsFocus } from '@zelto/ui-kit/behaviour/useFieldPane'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { fetchCarePlan } from '../../../actions/carePlan'
import { handleImagePickerError } from '../../../actions/pictures/imagePicker'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectAccountType } from '../../../store/slices/user'
import { selectUserCareTeam } from '../../../store/slices/userCareTeam'
import CoachBanner from '../CoachBanner'
import { barStyles } from './barStyles'
import CameraButton from './CameraButton'
import { getPlaceholderValue } from './getPlaceholderValue'
import HideKeyboardButton from './HideKeyboardButton'
import { MessageBox, type MessageBoxHandle } from './MessageBox'
import { useGrowingStyle } from './useGrowingStyle'
import { useKeyboardVisibility } from './useKeyboardVisibility'

const styles = StyleSheet.create({
  bar: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Space[3], minHeight: Sizes.COMPOSE_BAR_HEIGHT },
})

export interface ChatInputProps {
  /** Gets the text, which may be empty, the time, and the address of a photo. Nobody waits for it. */
  sendChatMessage: (text: string, sentOn: Date, picture: string | null) => void
  /** An option of a message has to be chosen first. */
  disabled?: boolean
  coachBannerEnabled?: boolean
  displayCoachBanner?: boolean
}

/** The bar below the chat, in which a person writes. */
const ChatInput = ({
  sendChatMessage,
  disabled = false,
  coachBannerEnabled = true,
  displayCoachBanner = false,
}: ChatInputProps) => {
  const dispatch = useDispatch()
  const accountType = useSelector(selectAccountType)
  const careTeam = useSelector(selectUserCareTeam)
  const isKeyboardVisible = useKeyboardVisibility()
  const cameraStyle = useGrowingStyle(!isKeyboardVisible)
  const keyboardStyle = useGrowingStyle(isKeyboardVisible)
  const sendLabel = useMessageText(messages.sendMessage)
  const box = useRef<MessageBoxHandle>(null)

  // The care plan names the coach, for the text in the empty box.
  useEffect(() => {
    void dispatch(fetchCarePlan())
  }, [dispatch])

  /** Sends what stands in the box, also when a photo is chosen: the text was written for it. */
  const send = (picture: string | null = null) => {
    const text = box.current?.takeText() ?? ''
    if (text || picture) sendChatMessage(text, new Date(), picture)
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
        coach={coveringCoach?.fullname ? coveringCoach : permanentCoach}
        isVisible={coachBannerEnabled && displayCoachBanner && !isKeyboardVisible}
      />
      <View style={styles.row}>
        {isKeyboardVisible ? (
          <HideKeyboardButton style={keyboardStyle} />
        ) : (
          <CameraButton {...{ disabled, handleImageSelection }} style={cameraStyle} />
        )}
        <MessageBox {...{ placeholder, disabled }} ref={box} />
        <View {...keepsFocus} style={barStyles.button}>
          <IconButton
            testID="send-button"
            accessibilityLabel={sendLabel}
            name="arrow-right"
            size="small"
            state={disabled ? 'disabled' : 'default'}
            onPress={() => {
              send()
              // Whoever has pressed the button by keyboard goes on typing.
              if (platformName === 'web') box.current?.focus()
            }}
          />
        </View>
      </View>
    </View>
  )
}

export default ChatInput
