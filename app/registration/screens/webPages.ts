import { type Screen } from '@zelto/platform/navigation'

export const webPageScreens: Record<string, Screen> = {}
