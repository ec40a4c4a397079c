import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '../buttons/Button'
import { Input } from '../forms/Input'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { spacedLines } from '../text/typography'
import { answerOf, answerText, validateAnswer } from './answers'
import { type FhirValue, type QuestionnaireItem, type ResponseItem, type ValueSet } from './fhir'

interface Props {
  itemData: QuestionnaireItem
  questionnaireResponseItem?: ResponseItem
  setQuestionnaireResponseItem: (item: ResponseItem) => void
  contained?: ValueSet[]
}

interface InputProps {
  item: QuestionnaireItem
  answer?: FhirValue
  setAnswer: (answer: FhirValue) => void
}

/** The texts of questionnaires may have a translation under themselves. */
export const messageOf = (text = '') => ({ id: text, defaultMessage: text })

const ChoiceInput = ({ item, answer, setAnswer, contained }: InputProps & Pick<Props, 'contained'>) => {
  const { choiceQuestionItemTextFontWeight: fontWeight, textBaseFontSize } = useTheme()
  const valueSet = contained?.find(({ id }) => item.options?.reference === `#${id}`)
  const concepts = valueSet?.compose?.include?.[0]?.concept ?? []
  return (
    <View role="group" accessibilityLabel={item.text} style={{ flexGrow: 1, flexShrink: 1, maxWidth: 350 }}>
      <Base style={{ ...spacedLines(textBaseFontSize), paddingBottom: 12, fontWeight } as object}>
        {item.text}
      </Base>
      {concepts.map(({ code, display = '' }) => {
        const isChosen = answer?.valueCoding?.display === display
        return (
          <Button
            key={code}
            intent="secondary"
            appearance={isChosen ? 'solid' : 'outline'}
            aria-pressed={isChosen}
            alignLabel="left"
            labelMessage={messageOf(display)}
            onPress={() => setAnswer({ valueCoding: { code, display } })}
            style={{ marginVertical: 5 }}
          />
        )
      })}
    </View>
  )
}

const TextInput = ({ item, answer, setAnswer }: InputProps) => {
  const [error, setError] = useState<ZeltoIntlMessage>()
  return (
    <Input
      testID={item.linkId}
      labelMessage={messageOf(item.code?.[0]?.display)}
      insetText={item.extension?.[0]?.valueCoding?.display}
      errorText={error}
      value={answerText(item, answer)}
      onChangeText={text => {
        setAnswer(answerOf(item, text))
        setError(validateAnswer(item, text))
      }}
      // They grow from the same width, however long the unit is, and so stand in columns.
      wrapperStyle={{ width: 240, minWidth: 205, marginRight: 32, marginBottom: 36 }}
    />
  )
}

/** A single question. Its answer is kept as it is typed, also while something is wrong with it. */
export const FhirQuestionItemInput = ({
  itemData: item,
  questionnaireResponseItem,
  setQuestionnaireResponseItem,
  contained,
}: Props) => {
  const input = {
    item,
    answer: questionnaireResponseItem?.answer?.[0],
    // The answers to the questions inside this one stay.
    setAnswer: (answer: FhirValue) =>
      setQuestionnaireResponseItem({ ...questionnaireResponseItem, linkId: item.linkId, answer: [answer] }),
  }
  if (item.type === 'display' || !item.code) return null
  if (item.type === 'choice') return <ChoiceInput {...input} contained={contained} />
  return item.code[0]?.code ? <TextInput {...input} /> : null
}
