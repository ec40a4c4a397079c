import { CameraVideo, openCamera } from '@zelto/platform/camera'
import { messages } from '@zelto/translations/messages'
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { Body } from '../text/textFamily'
import { type Direction } from './directionEnum'
import { pictureSize } from './pictureSize'
import { stopAllTracks } from './stopAllTracks'

interface Props {
  /** Without one, the preview asks for the camera when it is first shown. */
  mediaStream: MediaStream | undefined
  setMediaStream: (stream: MediaStream) => void
  direction: Direction
  /** For photos of what it shows. */
  ref?: RefObject<HTMLVideoElement | null>
}

/** Shows what the camera sees, and turns the camera off when it goes away. */
export const CameraPreview = ({ mediaStream, setMediaStream, direction, ref }: Props) => {
  const [isRefused, setRefused] = useState(false)
  const ownRef = useRef<HTMLVideoElement>(null)
  const windowSize = useWindowDimensions()
  const open = useEffectEvent(() => (mediaStream ? Promise.resolve(mediaStream) : openCamera()))
  const show = useEffectEvent(setMediaStream)
  useEffect(() => {
    let isGone = false
    const camera = open()
    camera.then(
      stream => !isGone && show(stream),
      () => setRefused(true),
    )
    return () => {
      isGone = true
      // Also a camera that is only granted later.
      camera.then(stopAllTracks, () => {})
    }
  }, [])
  return (
    <View style={[{ flexShrink: 1, justifyContent: 'center' }, pictureSize(direction, windowSize)]}>
      {isRefused ? (
        <Body
          accessibilityRole="alert"
          message={messages['imagecapture.noCamera']}
          style={{ padding: 30, color: 'white', textAlign: 'center' }}
        />
      ) : (
        <CameraVideo ref={ref ?? ownRef} stream={mediaStream} />
      )}
    </View>
  )
}
