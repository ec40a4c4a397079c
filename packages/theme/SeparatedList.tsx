import { type ReactNode } from 'react'
import { type ViewStyle } from 'react-native'
import { InterposeView } from './InterposeView'
import { Separator } from './Separator'
import { Space, type SpaceStep } from './space'

interface Props {
  children?: ReactNode
  /** Whether there is also a line after the last child. */
  showLast?: boolean
  /** The space on both sides of each line. */
  space?: SpaceStep
  /** The space between the beginning of a line and the edge of the list. */
  separatorInset?: number
  flexDirection?: ViewStyle['flexDirection']
}

/** Shows its children in a column or a row, with a line after each of them. */
export const SeparatedList = ({
  children,
  showLast = true,
  space = 0,
  separatorInset,
  flexDirection = 'column',
}: Props) => {
  const margin = Space[space]
  const isRow = flexDirection.startsWith('row')
  const verticalLine = {
    width: 1,
    height: 'auto',
    marginTop: separatorInset,
    marginBottom: 0,
    marginHorizontal: margin,
  } as const
  const line = isRow ? (
    <Separator style={verticalLine} />
  ) : (
    <Separator margin={margin} inset={separatorInset} />
  )
  return (
    <InterposeView with={line} showLast={showLast} flexDirection={flexDirection}>
      {children}
    </InterposeView>
  )
}
