import { Children, type ComponentProps, Fragment, isValidElement, type ReactElement } from 'react'
import { View, type ViewStyle } from 'react-native'

export interface InterposeProps extends ComponentProps<typeof View> {
  /** Stands between each two children. */
  with: ReactElement
  flexDirection?: ViewStyle['flexDirection']
}

export const Interpose = ({
  with: separator,
  flexDirection = 'column',
  style,
  children,
  ...rest
}: InterposeProps) => (
  <View {...rest} style={[{ flexDirection }, style]}>
    {Children.toArray(children).map((child, i) => (
      // By its own key a child stays what it is when another one comes or goes before it.
      <Fragment key={isValidElement(child) ? child.key : i}>
        {i > 0 && separator}
        {child}
      </Fragment>
    ))}
  </View>
)
