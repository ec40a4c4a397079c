import { type Screen } from '@zelto/platform/navigation'

export const helpScreens: Record<string, Screen> = {}
