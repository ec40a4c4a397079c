import { type ReactElement } from 'react'
import { ButtonFrame, type ButtonFrameProps } from './ButtonFrame'

/** A button with nothing but an icon. Its label is for screen readers. */
export const IconButton = ({
  icon,
  ...frame
}: Omit<ButtonFrameProps, 'children' | 'onLayout' | 'loading'> & { icon: ReactElement }) => (
  <ButtonFrame {...frame}>{icon}</ButtonFrame>
)
