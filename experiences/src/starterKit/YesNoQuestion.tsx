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
  /** The name of the form's field for the answer. */
  name: string
  title: MessageDescriptor
  hint: MessageDescriptor
}

/** A question of the form with the answers "Yes" and "No". */
export const YesNoQuestion = ({ name, title, hint }: Props) => {
  const { value, onChange, error, ref } = useField(name)
  return (
    <FormPart title={title} hint={hint}>
      <RadioInputList
        isButton
        ref={ref}
        options={ANSWERS}
        // The answer is a boolean if it comes from the back end, and a text once somebody has pressed a button.
        value={String(value)}
        onChange={onChange}
        error={error}
      />
    </FormPart>
  )
}
