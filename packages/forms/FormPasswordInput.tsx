import { PasswordInput } from '@zelto/ui-kit/components/input/PasswordInput'
import { type ComponentProps } from 'react'
import { type BoundText, useBoundText } from './useBoundField'

/** A field of a form for a password. */
export const FormPasswordInput = (props: BoundText<ComponentProps<typeof PasswordInput>>) => (
  <PasswordInput {...useBoundText(props)} />
)
