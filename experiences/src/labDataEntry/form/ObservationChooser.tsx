import { type QuestionnaireResponse } from '@zelto/components/questionnaire/fhir'
import { FhirQuestionnaire } from '@zelto/components/questionnaire/FhirQuestionnaire'
import { focusFirstField } from '@zelto/platform/firstField'
import { isKeyboardFocusShown } from '@zelto/platform/keyboardFocus'
import { memo, useEffect, useRef } from 'react'
import { View } from 'react-native'
import { type EnteredPanel, type SetEntry } from '../record/LabDataEntryState'
import { PanelChooser } from './PanelChooser'

interface PanelProps {
  panel: EnteredPanel
  setEntry: SetEntry
}

/** The fields of a panel. Only those of the panel that somebody types into are drawn again at each key. */
const PanelFields = memo(({ panel: { questionnaire, response }, setEntry }: PanelProps) => {
  const change = (changed: QuestionnaireResponse) =>
    setEntry(entry => ({
      ...entry,
      panels: entry.panels.map(each =>
        each.questionnaire === questionnaire ? { questionnaire, response: changed } : each,
      ),
    }))
  return (
    <FhirQuestionnaire
      questionnaire={questionnaire}
      questionnaireResponse={response}
      setQuestionnaireResponse={change}
    />
  )
})

interface Props {
  panels: EnteredPanel[]
  setEntry: SetEntry
}

/** The panels of a report: a box for each, and the fields of those that are ticked. */
export const ObservationChooser = memo(({ panels, setEntry }: Props) => {
  const newestPanel = useRef<View>(null)
  const { length: count } = panels
  const lastCount = useRef(count)
  useEffect(() => {
    const isOneAdded = count > lastCount.current
    lastCount.current = count
    // Whoever uses the keyboard goes on in the new fields. With a pointer one may tick more panels first.
    if (isOneAdded && isKeyboardFocusShown()) focusFirstField(newestPanel.current)
  }, [count])
  return (
    <View style={{ gap: 10 }}>
      <PanelChooser panels={panels} setEntry={setEntry} />
      {panels.map((panel, index) => (
        <View key={panel.questionnaire.item[0].linkId} ref={index === count - 1 ? newestPanel : undefined}>
          <PanelFields panel={panel} setEntry={setEntry} />
        </View>
      ))}
    </View>
  )
})
