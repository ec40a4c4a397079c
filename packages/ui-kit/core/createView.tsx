import { type ReactNode, type Ref } from 'react'
import { Animated, View, type ViewProps, type ViewStyle } from 'react-native'
import { type AnimationProps, useAnimation } from './useAnimation'

type PlatformProps = Omit<ViewProps, 'style'> & { children?: ReactNode; ref?: Ref<View> }

/**
 * Makes a component for a view that is styled by its properties. `map` separates the styles from the properties of React
 * Native's view. The component also has an `Animated` form, whose styles can change gradually.
 */
export const createView = <Look extends object>(
  displayName: string,
  map: (props: Look) => { styles: ViewStyle },
) => {
  const Static = ({ ref, ...props }: Look & PlatformProps) => {
    const { styles, ...rest } = map(props as unknown as Look)
    return <View {...rest} ref={ref} style={styles} />
  }
  const Moving = ({ animate, initial, transition, ref, ...props }: Look & PlatformProps & AnimationProps) => {
    const { styles, ...rest } = map(props as unknown as Look)
    return (
      <Animated.View
        {...rest}
        ref={ref}
        style={[styles, useAnimation({ animate, initial, transition }) as ViewStyle]}
      />
    )
  }
  return Object.assign(Static, { displayName, Animated: Object.assign(Moving, { displayName }) })
}
