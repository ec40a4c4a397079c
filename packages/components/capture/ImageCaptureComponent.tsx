import { Announcement } from '@zelto/platform/announcements/Announcement'
import { takePhoto } from '@zelto/platform/camera'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { messages } from '@zelto/translations/messages'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useRef, useState } from 'react'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Button, type ButtonProps } from '../buttons/Button'
import { Spacer } from '../layout/layout'
import { useMessageText } from '../text/useMessageText'
import { CameraPreview } from './CameraPreview'
import { directionEnum } from './directionEnum'
import { pictureSize } from './pictureSize'
import { usePhotoAddress } from './usePhotoAddress'

/** The two buttons below the picture, or beside it, and the space between them. */
interface ButtonPair {
  first: ButtonProps
  gap: number
  second: ButtonProps
}

interface Props {
  /** The id of the component's element, which scrolls itself into view. */
  id: string
  /** Called with the address of the photo, which is valid as long as the page. */
  onAcceptPhoto?: (photo: string) => void
  onExit?: () => void
}

/**
 * Fills the window with the camera's picture, until the person has taken a photo. They then accept it or take another one.
 * Unmount the component after either callback. Only for browsers.
 */
export const ImageCaptureComponent = ({ id, onAcceptPhoto, onExit }: Props) => {
  const windowSize = useWindowDimensions()
  const isLandscape = windowSize.width > windowSize.height
  const direction = isLandscape ? directionEnum.LANDSCAPE : directionEnum.PORTRAIT

  const video = useRef<HTMLVideoElement>(null)
  /** `undefined` while the camera is off, and until the person has allowed it. */
  const [stream, setStream] = useState<MediaStream>()
  const [isTakingPhoto, setIsTakingPhoto] = useState(false)
  const { photoAddress, showPhoto, removePhoto, keepPhoto } = usePhotoAddress()
  const photoLabel = useMessageText(messages['imagecapture.photo'])
  const isUnmounted = useIsUnmounted()

  const capture = async () => {
    // A loading button still takes presses.
    if (isTakingPhoto) return
    setIsTakingPhoto(true)
    // `undefined` if the camera fails, and never rejected. The person can then try again.
    const photo = await takePhoto(video.current!)
    if (isUnmounted()) return
    setIsTakingPhoto(false)
    if (photo) showPhoto(photo)
  }
  const accept = () => {
    keepPhoto()
    if (photoAddress) onAcceptPhoto?.(photoAddress)
  }

  const cameraButtons: ButtonPair = {
    first: { intent: 'secondary', labelMessage: messages['imagecapture.button.exitphoto'], onPress: onExit },
    gap: 8,
    second: {
      intent: 'secondary',
      width: 'wide',
      disabled: !stream,
      loading: isTakingPhoto,
      labelMessage: messages['imagecapture.button.takephoto'],
      onPress: () => void capture(),
    },
  }
  const photoButtons: ButtonPair = {
    first: {
      intent: 'secondary',
      appearance: 'outline',
      labelMessage: messages['imagecapture.button.retakephoto'],
      onPress: removePhoto,
      style: styles.readableOnBlack,
    },
    gap: 3,
    second: {
      intent: 'secondary',
      labelMessage: messages['imagecapture.button.acceptphoto'],
      onPress: accept,
    },
  }
  const buttons = photoAddress ? photoButtons : cameraButtons

  return (
    <View
      nativeID={id}
      onLayout={() => scrollIntoView(id)}
      style={[styles.window, { height: windowSize.height, flexDirection: isLandscape ? 'row' : 'column' }]}
    >
      <Announcement text={photoAddress ? photoLabel : ''} />
      {photoAddress ? (
        <Image
          accessibilityLabel={photoLabel}
          source={{ uri: photoAddress }}
          style={[styles.photo, pictureSize(direction, windowSize)]}
        />
      ) : (
        <CameraPreview ref={video} mediaStream={stream} setMediaStream={setStream} direction={direction} />
      )}
      <View style={[styles.buttons, { width: isLandscape ? '20%' : '100%' }]}>
        {/* The same two buttons serve the camera and the photo, so the keyboard focus stays on the one that was pressed. */}
        <Button {...buttons.first} />
        <Spacer height={buttons.gap} />
        <Button {...buttons.second} />
      </View>
      {/* Ignores presses for a moment after it is mounted, and another `key` mounts it again. Otherwise the second press of a
          double press on "Retake photo" would hit "Back", which takes its place. */}
      <DoublePressShield key={photoAddress ?? 'camera'} />
    </View>
  )
}

const styles = StyleSheet.create({
  window: { width: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
  photo: { flexShrink: 1 },
  buttons: { alignItems: 'center', justifyContent: 'center', padding: 30, minHeight: 200, minWidth: 180 },
  readableOnBlack: { backgroundColor: 'white' },
})
