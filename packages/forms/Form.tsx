import { Box } from '@zelto/ui-kit/core/layout'
import { type ReactNode } from 'react'

/** A plain box for the controls of a form. */
export const Form = ({ children }: { children?: ReactNode }) => <Box>{children}</Box>
