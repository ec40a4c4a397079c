/*
 * Shows a choice as a column of buttons and hands the pressed option to `setAnswer` as a coding.
 * The options aren't in the item itself: it refers to one of the `contained` value sets. The
 * component keeps no state, so a button looks selected only after the caller passes the new answer
 * back.
 */
import { View } from 'react-native'
import { Button } from '../buttons/Button'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { asMessage } from './asMessage'
import { type FhirValue, type QuestionnaireItem, type ValueSet } from './fhir'

export interface QuestionProps {
  item: QuestionnaireItem
  answer?: FhirValue
  setAnswer: (answer: FhirValue) => void
}

/** A question with a button for each option. Pressing one replaces the answer. */
export const ChoiceQuestion = ({
  item,
  answer,
  setAnswer,
  contained,
}: QuestionProps & { contained?: ValueSet[] }) => {
  const { choiceQuestionItemTextFontWeight: fontWeight } = useTheme()
  // The reference "#moods" finds the set with the id "moods". Without a match there are no
  // options, and only the text of the question shows.
  const valueSet = contained?.find(({ id }) => item.options?.reference === `#${id}`)
  const options = valueSet?.compose?.include?.[0]?.concept ?? []
  return (
    <View role="group" accessibilityLabel={item.text} style={{ flexGrow: 1, flexShrink: 1, maxWidth: 350 }}>
      <Base style={{ marginBottom: 12, fontWeight } as object}>{item.text}</Base>
      {options.map(({ code, display = '' }) => {
        // Options are compared by their display text, not by their code.
        const isSelected = answer?.valueCoding?.display === display
        return (
          <Button
            key={code}
            intent="secondary"
            appearance={isSelected ? 'solid' : 'outline'}
            aria-pressed={isSelected}
            alignLabel="left"
            labelMessage={asMessage(display)}
            onPress={() => setAnswer({ valueCoding: { code, display } })}
            style={{ marginVertical: 5 }}
          />
        )
      })}
    </View>
  )
}
