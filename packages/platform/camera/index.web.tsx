import { useEffect } from 'react'
import type { Camera, CameraVideoProps } from './types'

const SIZE = { width: 1280, height: 960 }

// Without HTTPS there are no `mediaDevices`, which then counts as a refusal.
export const openCamera: Camera['openCamera'] = async () =>
  navigator.mediaDevices.getUserMedia({
    audio: false,
    video: { facingMode: 'environment', frameRate: { max: 30 }, ...SIZE },
  })

const takeStill = async (stream: MediaStream) =>
  new ImageCapture(stream.getVideoTracks()[0]!).takePhoto({
    imageWidth: SIZE.width,
    imageHeight: SIZE.height,
  })

const takeFrame = async (video: HTMLVideoElement) => {
  if (!video.videoWidth)
    await new Promise(resolve => video.addEventListener('loadeddata', resolve, { once: true }))
  return new Promise<Blob | undefined>(resolve => {
    const canvas = document.createElement('canvas')
    canvas.width = video.videoWidth
    canvas.height = video.videoHeight
    canvas.getContext('2d')!.drawImage(video, 0, 0)
    canvas.toBlob(frame => resolve(frame ?? undefined), 'image/jpeg')
  })
}

/** Browsers without still photos, and cameras that refuse one of this size, give the frame on show. */
export const takePhoto: Camera['takePhoto'] = video =>
  takeStill(video.srcObject as MediaStream).catch(() => takeFrame(video))

/** Fills its parent with what the camera sees. */
export const CameraVideo = ({ stream, ref }: CameraVideoProps) => {
  useEffect(() => {
    if (ref.current) ref.current.srcObject = stream ?? null
  }, [ref, stream])
  return (
    <video
      ref={ref}
      autoPlay
      muted
      playsInline
      style={{ width: '100%', height: '100%', objectFit: 'cover' }}
    />
  )
}
