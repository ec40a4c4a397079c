/*
 * Separates children with an empty square view, so the same `space` works in a row and in a
 * column. The step is looked up in `Space`, with 4 as the default, and the other props go to
 * `InterposeView` as they are.
 */
import { InterposeView } from '@zelto/theme/InterposeView'
import { Space, type SpaceStep } from '@zelto/theme/space'
import { type ReactNode } from 'react'
import { type FlexAlignType, type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  flexDirection?: 'column' | 'row'
  /** The gap between the children, as a step of `Space`. */
  space?: SpaceStep
  alignItems?: FlexAlignType
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const SpacedStack = ({ space = 4, ...rest }: Props) => (
  <InterposeView {...rest} with={<View style={{ width: Space[space], height: Space[space] }} />} />
)

export default SpacedStack
