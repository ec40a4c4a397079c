import { type ReactNode } from 'react'
import { FlexItem } from '../../core/layout'
import { FieldInput, type FieldInputProps } from './FieldInput'
import { FieldBox, FieldFrame } from './fieldParts'
import { type FieldProps } from './FormWrapper'
import { TextInputProvider } from './TextInputProvider'

export interface BoxedInputProps extends FieldProps, FieldInputProps {
  disabled?: boolean
  /** Stands in the box before the text, such as an icon. */
  before?: ReactNode
  /** Stands in the box after the text, such as a button. */
  after?: ReactNode
}

/** A field with one line of text. `TextInput`, `PasswordInput` and `SearchInput` are made of it. */
export const BoxedInput = ({
  disabled = false,
  error,
  helperText,
  label,
  required = false,
  variant = 'large',
  before,
  after,
  ...input
}: BoxedInputProps) => (
  <TextInputProvider {...{ disabled, error, helperText, label, required, variant }}>
    <FieldFrame>
      <FieldBox>
        {before}
        <FlexItem grow={1} shrink={1} basis={0}>
          <FieldInput {...input} />
        </FlexItem>
        {after}
      </FieldBox>
    </FieldFrame>
  </TextInputProvider>
)
