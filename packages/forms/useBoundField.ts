import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type Control, useController, type UseControllerProps } from 'react-hook-form'

/** Binds a control to a field of a form. */
export interface FieldBinding extends Pick<
  UseControllerProps<any>,
  'name' | 'rules' | 'shouldUnregister' | 'defaultValue'
> {
  /** The form. By default it is that of the `FormProvider` above. */
  control?: Control<any>
}

/** The properties of a control: those of its input, but for what comes from the form. */
export type BoundProps<InputProps, FromForm extends keyof InputProps> = FieldBinding &
  Omit<InputProps, FromForm | 'ref' | 'error' | 'defaultValue'>

interface TextFromForm {
  value?: unknown
  onChangeText?: unknown
  onBlur?: unknown
}

/** The same for an input of text. */
export type BoundText<InputProps extends TextFromForm> = BoundProps<InputProps, keyof TextFromForm>

/** Gives the field, what is wrong with it, and the other properties, which are those of the input. */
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

/** For an input of text: all of its properties. */
export const useBoundText = <Props extends FieldBinding>(props: Props) => {
  const { field, input } = useBoundField(props)
  const { ref, value, onChange, onBlur } = field
  return {
    ...input,
    ref,
    // A stored number is shown as well, also 0.
    value: typeof value === 'number' ? String(value) : ((value || '') as string),
    onChangeText: (text: string) => onChange(text),
    onBlur,
  }
}
