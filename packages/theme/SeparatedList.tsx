import { type ReactNode } from 'react'
import { type ViewStyle } from 'react-native'
import { InterposeView } from './InterposeView'
import { Separator } from './Separator'
import { Space, type SpaceStep } from './space'

interface Props {
  children?: ReactNode
  /** Whether a line also stands after the last child. */
  showLast?: boolean
  /** What is left free on both sides of a line. */
  space?: SpaceStep
  separatorInset?: number
  flexDirection?: ViewStyle['flexDirection']
}

/** Children with lines between them. */
export const SeparatedList = ({
  children,
  showLast = true,
  space = 0,
  separatorInset,
  flexDirection = 'column',
}: Props) => {
  const margin = Space[space]
  const vertical = { width: 1, height: 'auto', marginTop: separatorInset, marginBottom: 0 } as const
  const line = flexDirection.startsWith('row') ? (
    <Separator style={[vertical, { marginHorizontal: margin }]} />
  ) : (
    <Separator margin={margin} inset={separatorInset} />
  )
  return (
    <InterposeView with={line} showLast={showLast} flexDirection={flexDirection}>
      {children}
    </InterposeView>
  )
}
