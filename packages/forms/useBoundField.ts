import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type Control, useController, type UseControllerProps } from 'react-hook-form'

/** The properties that bind a control to a field of react-hook-form. */
export interface FieldBinding extends Pick<
  UseControllerProps<any>,
  'name' | 'rules' | 'shouldUnregister' | 'defaultValue'
> {
  /** The form. By default it is that of the enclosing `FormProvider`. */
  control?: Control<any>
}

/** The properties of a bound control: those of its input, without those that the form provides (`FromForm`). */
export type BoundProps<InputProps, FromForm extends keyof InputProps> = FieldBinding &
  Omit<InputProps, FromForm | 'ref' | 'error' | 'defaultValue'>

interface TextFromForm {
  value?: unknown
  onChangeText?: unknown
  onBlur?: unknown
}

/** The properties of a bound text input. */
export type BoundText<InputProps extends TextFromForm> = BoundProps<InputProps, keyof TextFromForm>

/** Binds an input to a field. Returns the field, and as `input` the error and all properties that aren't about the form. */
export const useBoundField = <Props extends FieldBinding>({
  name,
  control,
  rules,
  shouldUnregister,
  defaultValue,
  ...rest
}: Props) => {
  const { field, fieldState } = useController({ name, control, rules, shouldUnregister, defaultValue })
  return { field, input: { ...rest, error: fieldState.error?.message as KitMessage | undefined } }
}

/** Binds a text input to a field. Returns all properties for the input. */
export const useBoundText = <Props extends FieldBinding>(props: Props) => {
  const { field, input } = useBoundField(props)
  const { ref, value, onChange, onBlur } = field
  return {
    ...input,
    ref,
    // The field may hold a number that the server has stored, also 0.
    value: typeof value === 'number' ? String(value) : ((value || '') as string),
    onChangeText: (text: string) => onChange(text),
    onBlur,
  }
}
