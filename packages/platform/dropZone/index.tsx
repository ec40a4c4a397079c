import type { DropZoneProps } from './types'

/** Only web pages take files. */
export const DropZone = (_props: DropZoneProps) => null
