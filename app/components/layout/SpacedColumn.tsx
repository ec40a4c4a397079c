/*
 * Separates children with a square `Spacer`, so the gap is the same in whichever direction
 * `InterposeView` lays them out.
 */
import { Spacer } from '@zelto/components/layout/layout'
import { type InterposeProps, InterposeView } from '@zelto/theme/InterposeView'

/** `size` is in points. */
const SpacedColumn = ({ size, ...rest }: Omit<InterposeProps, 'with'> & { size: number }) => (
  <InterposeView {...rest} with={<Spacer width={size} height={size} />} />
)

export default SpacedColumn
