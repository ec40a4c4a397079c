import { type Screen } from '@zelto/platform/navigation'

export const assistantScreens: Record<string, Screen> = {}
