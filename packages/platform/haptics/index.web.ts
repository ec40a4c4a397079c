import type { HapticType, TriggerHaptic } from './types'

export type { HapticType } from './types'

const VIBRATION_MS: Record<HapticType, number> = { impactMedium: 50, selection: 10 }

/** Browsers can only vibrate, and Safari not even that. */
export const triggerHaptic: TriggerHaptic = (type, canVibrate = true) => {
  if (canVibrate) navigator.vibrate?.(VIBRATION_MS[type])
}
