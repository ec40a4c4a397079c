import { type ReactElement } from 'react'
import { ButtonFrame, type ButtonFrameProps } from './ButtonFrame'

/** A button that shows only an icon. Screen readers read its `labelMessage`. */
export const IconButton = ({
  icon,
  ...frameProps
}: Omit<ButtonFrameProps, 'children' | 'onLayout' | 'loading'> & { icon: ReactElement }) => (
  <ButtonFrame {...frameProps}>{icon}</ButtonFrame>
)
