import { useMessageText } from '@zelto/components/text/useMessageText'
import { platformName } from '@zelto/platform/name'
import { type PickedPictures } from '@zelto/platform/pictures'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { keepsFocus } from '@zelto/ui-kit/behaviour/keepsFocus'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { fetchCarePlan } from '../../../actions/carePlan'
import { handleImagePickerError } from '../../../actions/pictures/imagePicker'
import { useKeyboardVisibility } from '../../../components/layout/useKeyboardVisibility'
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

const styles = StyleSheet.create({
  bar: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Space[3], minHeight: Sizes.COMPOSE_BAR_HEIGHT },
})

export interface ChatInputProps {
  /** Called with the text, which is empty if the person only sends a photo, the current time and the address of the photo. */
  sendChatMessage: (text: string, sentOn: Date, picture: string | null) => void
  /** Whether the person can't write, because they first have to choose an option in the last message. */
  disabled?: boolean
  /** Whether there is a banner that shows the coach. False for a chat that never has one. */
  coachBannerEnabled?: boolean
  /** Whether the banner is open at the moment. While the keyboard is visible, the banner is closed all the same. */
  displayCoachBanner?: boolean
}

/** Loads the coaches who answer in the chat. The back end returns them only as a part of the care plan. */
const useCoaches = () => {
  const dispatch = useDispatch()
  useEffect(() => {
    void dispatch(fetchCarePlan())
  }, [dispatch])
  const { permanentCoach, coveringCoach } = useSelector(selectUserCareTeam) ?? {}
  return { permanentCoach, coveringCoach }
}

/** The bar below the chat, in which the person writes a message or adds a photo. */
const ChatInput = ({
  sendChatMessage,
  disabled = false,
  coachBannerEnabled = true,
  displayCoachBanner = false,
}: ChatInputProps) => {
  const accountType = useSelector(selectAccountType)
  const { permanentCoach, coveringCoach } = useCoaches()
  const isKeyboardVisible = useKeyboardVisibility()
  const cameraStyle = useGrowingStyle(!isKeyboardVisible)
  const hideKeyboardStyle = useGrowingStyle(isKeyboardVisible)
  const sendLabel = useMessageText(messages.sendMessage)
  const box = useRef<MessageBoxHandle>(null)

  /** Sends the text in the box, together with the photo if there is one, and empties the box. */
  const send = (photoUri: string | null = null) => {
    const text = box.current?.clear() ?? ''
    if (text || photoUri) sendChatMessage(text, new Date(), photoUri)
  }

  const handleImageSelection = (response: PickedPictures) => {
    if (response.didCancel) return
    handleImagePickerError(response)
    const uri = response.assets?.[0]?.uri
    if (uri) send(uri)
  }

  const placeholder = getPlaceholderValue(permanentCoach, coveringCoach, accountType)
  return (
    <View style={styles.bar}>
      <CoachBanner
        coach={coveringCoach?.fullname ? coveringCoach : permanentCoach}
        isVisible={coachBannerEnabled && displayCoachBanner && !isKeyboardVisible}
      />
      <View style={styles.row}>
        {isKeyboardVisible ? (
          <HideKeyboardButton style={hideKeyboardStyle} />
        ) : (
          <CameraButton disabled={disabled} handleImageSelection={handleImageSelection} style={cameraStyle} />
        )}
        <MessageBox ref={box} placeholder={placeholder} disabled={disabled} />
        <View {...keepsFocus} style={barStyles.button}>
          <IconButton
            testID="send-button"
            accessibilityLabel={sendLabel}
            name="arrow-right"
            size="small"
            state={disabled ? 'disabled' : 'default'}
            onPress={() => {
              send()
              // In browsers, somebody who has pressed this button by keyboard can go on typing.
              if (platformName === 'web') box.current?.focus()
            }}
          />
        </View>
      </View>
    </View>
  )
}

export default ChatInput
