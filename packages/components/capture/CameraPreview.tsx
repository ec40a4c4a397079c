import { CameraVideo, openCamera } from '@zelto/platform/camera'
import { messages } from '@zelto/translations/messages'
import { type RefObject, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Body } from '../text/textFamily'
import { type Direction } from './directionEnum'
import { pictureSize } from './pictureSize'
import { stopAllTracks } from './stopAllTracks'

interface Props {
  /** The camera's stream, or `undefined` while the camera is off. The caller keeps it, because its buttons depend on it. */
  mediaStream: MediaStream | undefined
  /** Only called by the preview, when it has turned the camera on or off. */
  setMediaStream: (stream: MediaStream | undefined) => void
  direction: Direction
  /** The video element, of which photos can be taken. */
  ref: RefObject<HTMLVideoElement | null>
}

/** Shows what the camera sees. The camera is turned on when the preview mounts, and off when it unmounts. */
export const CameraPreview = ({ mediaStream, setMediaStream, direction, ref }: Props) => {
  const [hasNoCamera, setHasNoCamera] = useState(false)
  const windowSize = useWindowDimensions()

  const reportStream = useEffectEvent(setMediaStream)
  useEffect(() => {
    let isUnmounted = false
    const opening = openCamera()
    opening.then(
      stream => {
        if (!isUnmounted) reportStream(stream)
      },
      () => setHasNoCamera(true),
    )
    return () => {
      isUnmounted = true
      reportStream(undefined)
      // The person may still be asked for the camera. If they allow it later, it is turned off again at once.
      opening.then(stopAllTracks, () => {})
    }
  }, [])

  return (
    <View style={[styles.frame, pictureSize(direction, windowSize)]}>
      {hasNoCamera ? (
        <Body accessibilityRole="alert" message={messages['imagecapture.noCamera']} style={styles.error} />
      ) : (
        <CameraVideo ref={ref} stream={mediaStream} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1, justifyContent: 'center' },
  error: { padding: 30, color: 'white', textAlign: 'center' },
})
