import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'

export interface InterposeProps extends ViewProps {
  /** Only elements are shown: texts and empty values are left out. */
  children?: ReactNode
  /** What stands between the children. */
  with: ReactElement
  /** Whether it also stands after the last one. */
  showLast?: boolean
  flexDirection?: ViewStyle['flexDirection']
  alignItems?: ViewStyle['alignItems']
}

export const InterposeView = ({
  children,
  with: separator,
  showLast = false,
  flexDirection = 'column',
  alignItems,
  style,
  ...rest
}: InterposeProps) => {
  const items = Children.toArray(children).filter(isValidElement)
  return (
    <View {...rest} style={[{ flexDirection, alignItems }, style]}>
      {items.map((item, index) => (
        <Fragment key={item.key}>
          {item}
          {(showLast || index < items.length - 1) && separator}
        </Fragment>
      ))}
    </View>
  )
}
