import type { RefObject } from 'react'

export interface CameraVideoProps {
  stream: MediaStream | undefined
  ref: RefObject<HTMLVideoElement | null>
}

/** The camera of a web page. */
export interface Camera {
  /** Asks the person for permission to use the camera on the back. Rejects if they refuse, or if there is no camera. */
  openCamera: () => Promise<MediaStream>
  /** Takes a photo of what a `CameraVideo` shows, as soon as it shows something. Resolves to undefined if that fails. */
  takePhoto: (video: HTMLVideoElement) => Promise<Blob | undefined>
}
