import { TextInput } from '@zelto/ui-kit/components/input/TextInputBase'
import { type ComponentProps } from 'react'
import { type BoundText, useBoundText } from './useBoundField'

/** A field of a form for one line of text. */
export const FormTextInput = (props: BoundText<ComponentProps<typeof TextInput>>) => (
  <TextInput {...useBoundText(props)} />
)
