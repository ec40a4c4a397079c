import { type Screen } from '@zelto/platform/navigation'

export const discoverScreens: Record<string, Screen> = {}
