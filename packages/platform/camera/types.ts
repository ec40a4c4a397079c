import type { RefObject } from 'react'

export interface CameraVideoProps {
  stream: MediaStream | undefined
  ref: RefObject<HTMLVideoElement | null>
}

/** The camera inside a web page. */
export interface Camera {
  /** Asks the person for the camera that faces away from them. Fails without a camera, or if they refuse. */
  openCamera: () => Promise<MediaStream>
  /** Takes a photo of what a `CameraVideo` shows, as soon as it shows something. Gives undefined if that fails. */
  takePhoto: (video: HTMLVideoElement) => Promise<Blob | undefined>
}
