import { Children, type ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { createView } from './createView'
import { colors, type ColorToken, spacing } from './tokens'
import { type BoxLook, type FlexLook, mapViewProps } from './viewStyle'

/** A view. Its properties are those of `BoxLook`, and of React Native's view. */
export const Box = createView<BoxLook>('Box', mapViewProps)

/** What all children get: `Flex` puts each of them into a view with these styles. */
interface ChildrenLook {
  childrenGrow?: number
  childrenShrink?: number
  childrenBasis?: ViewStyle['flexBasis']
  children?: ReactNode
}

/** A view with its children in a row, or in a column if `direction` says so. */
export const Flex = createView<FlexLook & ChildrenLook>(
  'Flex',
  ({ direction = 'row', childrenGrow, childrenShrink, childrenBasis, children, ...look }) => {
    const flex = { flexGrow: childrenGrow, flexShrink: childrenShrink, flexBasis: childrenBasis }
    const hasChildrenLook = Object.values(flex).some(value => value !== undefined)
    return {
      ...mapViewProps({ direction, ...look }),
      children: hasChildrenLook
        ? Children.map(children, child => child && <View style={flex}>{child}</View>)
        : children,
    }
  },
)

interface ItemLook {
  grow?: number
  shrink?: number
  basis?: ViewStyle['flexBasis']
  /** The place of this child across the main axis. */
  align?: ViewStyle['alignSelf']
}

/** A child of a `Flex` that grows or shrinks in its own way. */
export const FlexItem = createView<ItemLook>('FlexItem', ({ grow, shrink, basis, align, ...rest }) => ({
  styles: { flexGrow: grow, flexShrink: shrink, flexBasis: basis, alignSelf: align },
  ...rest,
}))

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' }

/** A round view with its content in the middle. */
export const Circle = createView<BoxLook & { size: number }>('Circle', ({ size, ...look }) => {
  const { styles, ...rest } = mapViewProps(look)
  return { styles: { ...centred, ...styles, width: size, height: size, borderRadius: size / 2 }, ...rest }
})

/** A view with round ends. `height` is only its least height: with a larger font it grows with its content. */
export const Capsule = createView<BoxLook>('Capsule', ({ height, ...look }) => {
  const { styles, ...rest } = mapViewProps(look)
  return { styles: { ...styles, minHeight: height, borderRadius: 1000 }, ...rest }
})

interface OverlayProps {
  backgroundColor?: ColorToken
  /** From 0 to 1. */
  backgroundAlpha?: number
  testID?: string
  children?: ReactNode
}

/** Covers its parent with a colour, which may be translucent. The children lie over it. */
export const Overlay = ({
  backgroundColor = 'black',
  backgroundAlpha = 1,
  testID,
  children,
}: OverlayProps) => (
  <View testID={testID} style={StyleSheet.absoluteFill}>
    <View
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: colors[backgroundColor], opacity: backgroundAlpha },
      ]}
    />
    {children}
  </View>
)

type MarginProps = Partial<Record<'all' | 'top' | 'bottom' | 'left' | 'right', number>> & {
  children?: ReactNode
}

/** Margins around its children, in units of the spacing scale. */
export const Margin = ({
  all = 0,
  top = all,
  bottom = all,
  left = all,
  right = all,
  children,
}: MarginProps) => (
  <View
    style={{
      marginTop: spacing(top),
      marginBottom: spacing(bottom),
      marginLeft: spacing(left),
      marginRight: spacing(right),
    }}
  >
    {children}
  </View>
)

/** Moves its children by points, to the right and down, without changing the layout. */
export const ShiftBy = ({ x = 0, y = 0, children }: { x?: number; y?: number; children?: ReactNode }) => (
  <View style={{ transform: [{ translateX: x }, { translateY: y }] }}>{children}</View>
)
