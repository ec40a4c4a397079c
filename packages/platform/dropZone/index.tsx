import type { DropZoneProps } from './types'

/** Shows nothing on phones, where files can't be dropped. */
export const DropZone = (_props: DropZoneProps) => null
