import { useMessageText } from '@zelto/components/text/useMessageText'
import { showActionSheet } from '@zelto/platform/actionSheet'
import { type PickedPictures } from '@zelto/platform/pictures'
import { messages } from '@zelto/translations/messages'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type ComponentProps, useContext } from 'react'
import { Animated, View } from 'react-native'
import { getActionSheetOptions, handleActionSheetSelection } from '../../../actions/pictures/imagePicker'
import { useSelector } from '../../../store/hooks'
import { selectAccountType } from '../../../store/slices/user'
import { CoachingScreenContext } from '../CoachingScreenContext'
import { barStyles } from './barStyles'

interface Props extends Pick<ComponentProps<typeof Animated.View>, 'style'> {
  disabled: boolean
  handleImageSelection: (response: PickedPictures) => void
}

/** Lets the person take a photo or choose one, which is then sent. Applicants can't send photos, and see an empty place. */
const CameraButton = ({ disabled, handleImageSelection, style }: Props) => {
  const { setAllowSubTabToResetWhenComponentDisappears: setCanResetPage } = useContext(CoachingScreenContext)
  const isApplicant = useSelector(selectAccountType) === 'applicant'
  const label = useMessageText(messages.addPhoto)

  const choosePhoto = useSinglePress(async () => {
    // The camera and the photo library cover the Coaching screen. When they close, it would go back to its first page.
    setCanResetPage(false)
    try {
      const index = await showActionSheet(getActionSheetOptions())
      await handleActionSheetSelection(handleImageSelection, undefined, index)
    } finally {
      setCanResetPage(true)
    }
  })

  if (isApplicant) return <View testID="applicant-placeholder" style={barStyles.button} />
  return (
    <Animated.View style={[barStyles.button, style]}>
      <IconButton
        testID="camera-button"
        accessibilityLabel={label}
        name="image"
        size="small"
        variant="outline"
        state={disabled ? 'disabled' : 'default'}
        onPress={choosePhoto}
      />
    </Animated.View>
  )
}

export default CameraButton
