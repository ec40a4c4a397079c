import { takePhoto } from '@zelto/platform/camera'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { messages } from '@zelto/translations/messages'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useEffect, useRef, useState } from 'react'
import { Image, useWindowDimensions, View } from 'react-native'
import { Button } from '../buttons/Button'
import { Spacer } from '../layout/layout'
import { useMessageText } from '../text/useMessageText'
import { CameraPreview } from './CameraPreview'
import { directionEnum } from './directionEnum'
import { pictureSize } from './pictureSize'

interface Props {
  /** The id of its element, which is scrolled into view. */
  id: string
  /** Gets the address of the photo, which is valid as long as the page. */
  onAcceptPhoto?: (photo: string) => void
  onExit?: () => void
}

/** Fills the window, and takes one photo. The caller removes it after either callback. Only web pages show it. */
export const ImageCaptureComponent = ({ id, onAcceptPhoto, onExit }: Props) => {
  const windowSize = useWindowDimensions()
  const isLandscape = windowSize.width > windowSize.height
  const direction = isLandscape ? directionEnum.LANDSCAPE : directionEnum.PORTRAIT
  const [stream, setStream] = useState<MediaStream>()
  const [isTaking, setTaking] = useState(false)
  const [photo, setPhoto] = useState<string>()
  const accepted = useRef<string>(undefined)
  const video = useRef<HTMLVideoElement>(null)
  const isUnmounted = useIsUnmounted()
  const photoLabel = useMessageText(messages['imagecapture.photo'])

  useEffect(
    () => () => {
      if (photo && photo !== accepted.current) URL.revokeObjectURL(photo)
    },
    [photo],
  )

  const take = async () => {
    if (isTaking) return
    setTaking(true)
    const taken = await takePhoto(video.current!)
    if (isUnmounted()) return
    setTaking(false)
    if (taken) setPhoto(URL.createObjectURL(taken))
  }
  const retake = () => {
    setStream(undefined)
    setPhoto(undefined)
  }
  const accept = () => {
    accepted.current = photo
    if (photo) onAcceptPhoto?.(photo)
  }

  return (
    <View
      nativeID={id}
      onLayout={() => scrollIntoView(id)}
      style={{
        flexDirection: isLandscape ? 'row' : 'column',
        alignItems: 'center',
        justifyContent: 'center',
        width: '100%',
        height: windowSize.height,
        backgroundColor: 'black',
      }}
    >
      {photo ? (
        <Image
          accessibilityLabel={photoLabel}
          source={{ uri: photo }}
          style={[{ flexShrink: 1 }, pictureSize(direction, windowSize)]}
        />
      ) : (
        <CameraPreview ref={video} mediaStream={stream} setMediaStream={setStream} direction={direction} />
      )}
      <View
        style={{
          alignItems: 'center',
          justifyContent: 'center',
          padding: 30,
          minHeight: 200,
          width: isLandscape ? '20%' : '100%',
          minWidth: 180,
        }}
      >
        {/* The buttons of both views have the same places, so the focus stays when the view changes. */}
        {photo ? (
          <>
            <Button
              intent="secondary"
              appearance="outline"
              labelMessage={messages['imagecapture.button.retakephoto']}
              onPress={retake}
              // On black its colour can hardly be read.
              style={{ backgroundColor: 'white' }}
            />
            <Spacer height={3} />
            <Button labelMessage={messages['imagecapture.button.acceptphoto']} onPress={accept} />
          </>
        ) : (
          <>
            <Button labelMessage={messages['imagecapture.button.exitphoto']} onPress={onExit} />
            <Spacer height={8} />
            <Button
              width="wide"
              disabled={!stream}
              loading={isTaking}
              labelMessage={messages['imagecapture.button.takephoto']}
              onPress={() => void take()}
            />
          </>
        )}
      </View>
    </View>
  )
}
