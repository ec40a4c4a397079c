import { type ReactNode } from 'react'

/** A page of the gallery: one family of components, each in every state. */
export interface Page {
  title: string
  /** How much larger texts can get on a phone: twice, unless a component limits it. */
  largestFont?: number
  samples: Record<string, () => ReactNode>
}
