import { Box } from '../../core/layout'
import { type ColorToken } from '../../core/tokens'

/** A rule between two contents. */
export const Hr = ({ color = 'gray300' }: { color?: ColorToken }) => (
  <Box borderBottomWidth="thin" borderBottomColor={color} />
)
