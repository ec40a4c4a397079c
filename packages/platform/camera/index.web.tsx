import { useEffect } from 'react'
import type { Camera, CameraVideoProps } from './types'

const SIZE = { width: 1280, height: 960 }

// `async` because browsers have no `mediaDevices` in a page without HTTPS. The error then rejects the promise, as a
// refusal does.
export const openCamera: Camera['openCamera'] = async () =>
  navigator.mediaDevices.getUserMedia({
    audio: false,
    video: { facingMode: 'environment', frameRate: { max: 30 }, ...SIZE },
  })

/** Takes a still photo. Throws in browsers without `ImageCapture`. */
const takeStill = (stream: MediaStream) =>
  new ImageCapture(stream.getVideoTracks()[0]!).takePhoto({
    imageWidth: SIZE.width,
    imageHeight: SIZE.height,
  })

/** Takes the frame that the video shows, as soon as there is one. */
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

/** Falls back to a frame of the video if the browser has no still photos, or the camera refuses one of this size. */
export const takePhoto: Camera['takePhoto'] = async video => {
  try {
    return await takeStill(video.srcObject as MediaStream)
  } catch {
    return takeFrame(video)
  }
}

/** Shows what the camera sees, in the size of the parent. */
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
