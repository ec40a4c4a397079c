/*
 * Hands everything but `size` to `Interpose`; `with` comes last, so the square spacer can't be
 * replaced.
 */
import { Interpose, type InterposeProps } from '@zelto/components/layout/Interpose'
import { Spacer } from '@zelto/components/layout/layout'

/** `size` is in points. */
const SpacedColumn = ({ size, ...rest }: Omit<InterposeProps, 'with'> & { size: number }) => (
  <Interpose {...rest} with={<Spacer width={size} height={size} />} />
)

export default SpacedColumn
