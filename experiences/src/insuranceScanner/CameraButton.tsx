import { Label } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CameraIcon } from '@zelto/icons/handDrawn/insurance'
import { isFocusLost, moveFocus } from '@zelto/platform/keyboardFocus'
import { color } from '@zelto/tokens/color'
import { messages } from '@zelto/translations/enrollment'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useEffect, useRef } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { type Photos } from './ScannerState'

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    height: 70,
    borderWidth: 2,
    borderColor: color.oxygenBlue700,
  },
  photo: { width: 100, height: 70 },
})

const labels = { front: messages.cameraDirectionFront, back: messages.cameraDirectionBack }

interface Props {
  /** The side of the card. */
  direction: keyof Photos
  onPress: () => void
  /** The address of the photo. An empty text if there is none. */
  imageSrc: string
}

/** A button that opens the camera for one side of the card. Once there is a photo, that is shown instead of the button. */
export const CameraButton = ({ direction, onPress, imageSrc }: Props) => {
  const label = useMessageText(labels[direction])
  const takePhotoText = useMessageText(messages['imagecapture.button.takephoto'])
  const photoText = useMessageText(messages['imagecapture.photo'])

  const view = useRef<View>(null)
  const lastImage = useRef(imageSrc)
  // The focus is lost when the photo replaces the button that had it, and when "Retry" disappears together with the photo.
  // Then the focus moves to the view that appears here instead.
  useEffect(() => {
    if (imageSrc === lastImage.current) return
    lastImage.current = imageSrc
    if (isFocusLost()) moveFocus(view.current)
  }, [imageSrc])
  return (
    <View style={styles.column}>
      <Label aria-hidden>{label}</Label>
      {imageSrc ? (
        <View ref={view} tabIndex={-1}>
          <Image
            accessibilityLabel={`${label}: ${photoText}`}
            source={{ uri: imageSrc }}
            style={styles.photo}
          />
        </View>
      ) : (
        <PressTarget
          ref={view}
          accessibilityLabel={`${label}: ${takePhotoText}`}
          onPress={onPress}
          style={styles.frame}
        >
          <CameraIcon />
        </PressTarget>
      )}
    </View>
  )
}
