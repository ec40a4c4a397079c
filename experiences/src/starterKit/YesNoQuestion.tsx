import { RadioInputList } from '@zelto/components/choices/RadioInputList'
import { useField } from '@zelto/components/forms/useField'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { FormPart } from '../supplies/FormPart'

const ANSWERS = [
  { value: 'true', label: messages['components.radio.label.yes'] },
  { value: 'false', label: messages['components.radio.label.no'] },
]

interface Props {
  /** The form's field that holds the answer. */
  name: string
  title: MessageDescriptor
  hint: MessageDescriptor
}

export const YesNoQuestion = ({ name, title, hint }: Props) => {
  const { value, onChange, error, ref } = useField(name)
  return (
    <FormPart title={title} hint={hint}>
      <RadioInputList
        isButton
        ref={ref}
        options={ANSWERS}
        // A stored answer is a boolean.
        value={String(value)}
        onChange={onChange}
        error={error}
      />
    </FormPart>
  )
}
