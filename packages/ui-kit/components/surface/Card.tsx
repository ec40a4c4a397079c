import { Shadows } from '@zelto/theme/shadows'
import { type ReactNode } from 'react'
import { Box } from '../../core/layout'

interface CardProps {
  expand?: boolean
  onDarkBg?: boolean
  children?: ReactNode
}

/** The same white card as that of the component library. On a dark background it needs no border. */
export const Card = ({ expand, onDarkBg = false, children }: CardProps) => (
  <Box
    backgroundColor="white"
    borderRadius="D"
    boxShadow={Shadows.card}
    overflow="hidden"
    expand={expand}
    {...(!onDarkBg && { borderWidth: 'thin', borderColor: 'cardBorder' })}
  >
    {children}
  </Box>
)
