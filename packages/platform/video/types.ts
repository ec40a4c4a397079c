import type { ReactElement } from 'react'

/** An asset of the app by its number, or an address with what its request needs. */
export type VideoSource = number | { uri: string; headers?: Record<string, string> }

/** A video that plays at once. It fills its parent. */
export interface VideoProps {
  /** What a screen reader calls it. */
  name: string
  source: VideoSource
  /** The person has closed the full-screen player of an iPhone. Elsewhere the video stays where it is. */
  onClose: () => void
  /** Shown until there is something to see. */
  loading: ReactElement
  /** Shown in place of a video that can't be played. */
  error: ReactElement
}
