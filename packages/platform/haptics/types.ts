export type HapticType = 'impactMedium' | 'selection'

/** Gives a short feedback that can be felt. If that isn't possible, the device vibrates, unless `canVibrate` is false. */
export type TriggerHaptic = (type: HapticType, canVibrate?: boolean) => void
