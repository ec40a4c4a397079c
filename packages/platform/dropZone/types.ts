import type { ReactNode } from 'react'

export interface DropZoneProps {
  /** The endings that a file's name may have, such as ".pdf". */
  accept: readonly string[]
  /** What screen readers call the area. */
  label: string
  /** Called with the accepted files, if there are any. */
  onSetFiles: (files: File[]) => void
  children: ReactNode
}
