import { type ReactNode } from 'react'
import { Box } from '../../core/layout'
import { Shadow } from './Shadow'

interface CardProps {
  expand?: boolean
  onDarkBg?: boolean
  children?: ReactNode
}

/** A white surface with a shadow. On a dark background it needs no border. */
export const Card = ({ expand, onDarkBg = false, children }: CardProps) => (
  <Shadow borderRadius="D" expand={expand}>
    <Box
      backgroundColor="white"
      borderRadius="D"
      overflow="hidden"
      expand={expand}
      {...(!onDarkBg && { borderWidth: 'thin', borderColor: 'gray300' })}
    >
      {children}
    </Box>
  </Shadow>
)
