import { InterposeView } from '@zelto/theme/InterposeView'
import { Space, type SpaceStep } from '@zelto/theme/space'
import { type ReactNode } from 'react'
import { type FlexAlignType, type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  flexDirection?: 'column' | 'row'
  /** The step of `Space` that lies between each two children. */
  space?: SpaceStep
  alignItems?: FlexAlignType
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const SpacedStack = ({ space = 4, ...rest }: Props) => (
  <InterposeView {...rest} with={<View style={{ width: Space[space], height: Space[space] }} />} />
)

export default SpacedStack
