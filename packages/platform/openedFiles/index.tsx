import type { FileLinkProps, OpenedFileProps } from './types'

// Only a browser can show these files, so phones draw nothing.

/** Opens a file in a new tab. */
export const FileLink = (_props: FileLinkProps) => null

/** A picture as wide as its parent, which opens in a new tab. */
export const PictureFile = (_props: OpenedFileProps) => null

/** A PDF as wide as its parent. */
export const PdfFile = (_props: OpenedFileProps) => null
