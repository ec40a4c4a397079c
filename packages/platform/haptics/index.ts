/*
 * Starts the haptic feedback for a type and returns at once, so callers neither wait nor handle
 * errors.
 */
import { impactAsync, ImpactFeedbackStyle, selectionAsync } from 'expo-haptics'
import { Vibration } from 'react-native'
import type { HapticType, TriggerHaptic } from './types'

export type { HapticType } from './types'

const VIBRATION_MS = 50

const HAPTICS: Record<HapticType, () => Promise<void>> = {
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  selection: selectionAsync,
}

export const triggerHaptic: TriggerHaptic = (type, canVibrate = true) => {
  // The first `catch` also turns a failure into success when `canVibrate` is false; the second
  // drops what `vibrate` throws.
  HAPTICS[type]()
    .catch(() => canVibrate && Vibration.vibrate(VIBRATION_MS))
    // A press works as well without it.
    .catch(() => {})
}
