import type { ReactNode } from 'react'

export interface DropZoneProps {
  /** The endings that a file's name may have, such as ".pdf". */
  accept: readonly string[]
  /** Its name for screen readers. */
  label: string
  /** Called only with at least one accepted file. */
  onSetFiles: (files: File[]) => void
  children: ReactNode
}
