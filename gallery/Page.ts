import { type ReactNode } from 'react'

/** `code` is read from the source: see `sourceTransformer.js`. */
export type Sample = (() => ReactNode) & { code?: string }

/** A page of the gallery: one family of components, each in every state. */
export interface Page {
  title: string
  /** How much larger texts can get on a phone: twice, unless a component limits it. */
  largestFont?: number
  /** By labels, which name the components that they are about. */
  samples: Record<string, Sample>
}
