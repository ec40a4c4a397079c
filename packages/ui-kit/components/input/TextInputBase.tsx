import { type KitIconName } from '../../icons/iconComponents'
import { BoxedInput, type BoxedInputProps } from './BoxedInput'
import { FieldInput } from './FieldInput'
import { FieldBox, FieldFrame, FieldIcon } from './fieldParts'
import { TextInputProvider } from './TextInputProvider'

export interface TextInputProps extends Omit<BoxedInputProps, 'before' | 'after'> {
  beforeIcon?: KitIconName
  afterIcon?: KitIconName
}

/** The kit's text field, with one line. Properties that it doesn't know go to React Native's `TextInput`. */
export const TextInput = ({ beforeIcon, afterIcon, ...field }: TextInputProps) => (
  <BoxedInput
    {...field}
    before={beforeIcon && <FieldIcon name={beforeIcon} />}
    after={afterIcon && <FieldIcon name={afterIcon} />}
  />
)

/** The same field with its parts, for fields that put them together in another way. */
export const TextInputBase = Object.assign(TextInput, {
  Provider: TextInputProvider,
  FormWrapper: FieldFrame,
  Wrap: FieldBox,
  Icon: FieldIcon,
  Input: FieldInput,
})
