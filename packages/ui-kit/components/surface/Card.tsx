import { Shadows } from '@zelto/theme/shadows'
import { type ReactNode } from 'react'
import { Box } from '../../core/layout'

const surface = { backgroundColor: 'white', borderRadius: 'D', boxShadow: Shadows.card } as const

/** The look of a `Card`, for a view whose children may be larger than it: a `Card` cuts them off. */
export const cardLook = { ...surface, borderWidth: 'thin', borderColor: 'cardBorder' } as const

interface CardProps {
  expand?: boolean
  onDarkBg?: boolean
  children?: ReactNode
}

/** The same white card as that of the component library. On a dark background it needs no border. */
export const Card = ({ expand, onDarkBg = false, children }: CardProps) => (
  <Box {...(onDarkBg ? surface : cardLook)} overflow="hidden" expand={expand}>
    {children}
  </Box>
)
