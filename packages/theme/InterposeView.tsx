import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  /** Texts, empty values and the like are left out. */
  children?: ReactNode
  /** What stands between the children. */
  with: ReactElement
  /** Whether it also stands after the last one. */
  showLast?: boolean
  flexDirection?: ViewStyle['flexDirection']
  alignItems?: ViewStyle['alignItems']
  style?: StyleProp<ViewStyle>
}

export const InterposeView = ({
  children,
  with: separator,
  showLast = false,
  flexDirection = 'column',
  alignItems,
  style,
}: Props) => {
  const items = Children.toArray(children).filter(isValidElement)
  return (
    <View style={[{ flexDirection, alignItems }, style]}>
      {items.map((item, place) => (
        <Fragment key={item.key}>
          {item}
          {(showLast || place < items.length - 1) && separator}
        </Fragment>
      ))}
    </View>
  )
}
