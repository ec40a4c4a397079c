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
