import { type FieldOption } from '@zelto/components/choices/ChoiceList'
import { useField } from '@zelto/components/forms/useField'
import { useFormContext } from 'react-hook-form'

/** One of two versions of some data: what the person has entered, or what was suggested instead. */
export interface ValidationOption extends FieldOption {
  value: 'original' | 'suggested'
  /** The fields of the form that change when this option is chosen, with their new values. */
  data: Record<string, unknown>
}

/** The answer to a question that asks which version of some data is right. `name` is the path of its field. */
export const useValidationAnswer = (name: string) => {
  const { setValues } = useFormContext()
  const { value, error, ref, onChange } = useField(name)
  return {
    /** The properties for the control. */
    field: { value, error, ref },
    /** Answers the question with this option, and writes the option's data into the form. */
    choose: (option: Pick<ValidationOption, 'value' | 'data'>) => {
      setValues(option.data)
      onChange(option.value)
    },
    clearAnswer: () => onChange(''),
  }
}
