import type { ReactElement } from 'react'

/** A video of the app itself, as `require` returns it, or the address of another one with the headers of its request. */
export type VideoSource = number | { uri: string; headers?: Record<string, string> }

/** The properties of `Video`, which fills its parent. */
export interface VideoProps {
  /** The video's name for screen readers. */
  name: string
  /** To play another video, or to try again, give the component another `key`. */
  source: VideoSource
  /** Called when the person closes the full-screen player of iOS. On other systems there is none to close. */
  onClose: () => void
  /** Shown until the video can be seen. */
  loading: ReactElement
  /** Shown instead of a video that can't be played. */
  error: ReactElement
}
