import { type HapticType, triggerHaptic } from '@zelto/platform/haptics'
import { type ComponentType } from 'react'

/** Makes a component that can be pressed give haptic feedback when the press begins. It replaces its `onPressIn`. */
export const withHapticFeedback =
  (type: HapticType, canVibrate = true) =>
  <Props extends { onPressIn?: unknown }>(Component: ComponentType<Props>) => {
    const onPressIn = () => triggerHaptic(type, canVibrate)
    const WithHapticFeedback = (props: Props) => <Component {...props} onPressIn={onPressIn} />
    return WithHapticFeedback
  }
