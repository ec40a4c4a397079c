import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'

export interface InterposeProps extends ViewProps {
  /** Texts and numbers aren't shown, only elements. */
  children?: ReactNode
  /** The separator. */
  with: ReactElement
  /** Whether there is also a separator after the last child. */
  showLast?: boolean
  flexDirection?: ViewStyle['flexDirection']
  alignItems?: ViewStyle['alignItems']
}

/** Shows its children in a column or a row, with a separator between them. */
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
