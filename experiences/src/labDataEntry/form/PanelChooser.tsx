import { Checkbox } from '@zelto/components/choices/Checkbox'
import { memo, useId } from 'react'
import { View } from 'react-native'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { QUESTIONNAIRES } from '../questionnaires/QUESTIONNAIRES'
import { StyledLabel, WrappingRow } from './formParts'

interface Props {
  chosen: PanelQuestionnaire[]
  toggle: (questionnaire: PanelQuestionnaire) => void
}

export const PanelChooser = memo(({ chosen, toggle }: Props) => {
  const labelId = useId()
  return (
    <View role="group" aria-labelledby={labelId} style={{ gap: 12 }}>
      <StyledLabel nativeID={labelId} message={messages.testsOrdered} />
      <WrappingRow>
        {Object.entries(QUESTIONNAIRES).map(([key, { displayMessage, questionnaire }]) => (
          <Checkbox
            key={key}
            testID={key}
            labelMessage={displayMessage}
            isChecked={chosen.includes(questionnaire)}
            onPress={() => toggle(questionnaire)}
          />
        ))}
      </WrappingRow>
    </View>
  )
})
