import { TextArea } from '@zelto/ui-kit/components/input/TextArea'
import { type ComponentProps } from 'react'
import { type BoundText, useBoundText } from './useBoundField'

/** A field of a form for several lines of text. */
export const FormTextArea = (props: BoundText<ComponentProps<typeof TextArea>>) => (
  <TextArea {...useBoundText(props)} />
)
