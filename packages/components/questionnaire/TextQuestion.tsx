import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useState } from 'react'
import { Input } from '../forms/Input'
import { answerFromText, textFromAnswer } from './answers'
import { asMessage } from './asMessage'
import { type QuestionProps } from './ChoiceQuestion'
import { validateAnswer } from './validateAnswer'

/** A question with a text field. An invalid answer is stored, too: the error below the field is only for the person. */
export const TextQuestion = ({ item, answer, setAnswer }: QuestionProps) => {
  const [error, setError] = useState<ZeltoIntlMessage>()
  const unit = item.extension?.[0]?.valueCoding?.display
  return (
    <Input
      testID={item.linkId}
      labelMessage={asMessage(item.code?.[0]?.display)}
      insetText={unit}
      errorText={error}
      value={textFromAnswer(item, answer)}
      onChangeText={text => {
        setAnswer(answerFromText(item, text))
        setError(validateAnswer(item, text))
      }}
      // With the same width whatever the unit, the fields of a group form columns.
      wrapperStyle={{ width: 240, minWidth: 205, marginRight: 32, marginBottom: 36 }}
    />
  )
}
