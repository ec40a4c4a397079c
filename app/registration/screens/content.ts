import { type Screen } from '@zelto/platform/navigation'

export const contentScreens: Record<string, Screen> = {}
