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

/** The fields of one panel. Memoized, so that typing only renders the panel of that field. */
const PanelFields = memo(({ panel: { questionnaire, response }, setEntry }: PanelProps) => {
  const changeResponse = (changed: QuestionnaireResponse) =>
    setEntry(entry => ({
      ...entry,
      panels: entry.panels.map(panel =>
        panel.questionnaire === questionnaire ? { questionnaire, response: changed } : panel,
      ),
    }))
  return (
    <FhirQuestionnaire
      questionnaire={questionnaire}
      questionnaireResponse={response}
      setQuestionnaireResponse={changeResponse}
    />
  )
})

interface Props {
  panels: EnteredPanel[]
  setEntry: SetEntry
}

/** The checkboxes for the panels of a report, and below them the fields of the selected panels. */
export const ObservationChooser = memo(({ panels, setEntry }: Props) => {
  const lastPanel = useRef<View>(null)
  const panelCount = panels.length
  const previousCount = useRef(panelCount)
  useEffect(() => {
    const isPanelAdded = panelCount > previousCount.current
    previousCount.current = panelCount
    // `PanelChooser` adds new panels at the end. Keyboard users continue in the new fields. The focus stays for those who use
    // a mouse, since they may want to select more panels first.
    if (isPanelAdded && isKeyboardFocusShown()) focusFirstField(lastPanel.current)
  }, [panelCount])
  return (
    <View style={{ gap: 10 }}>
      <PanelChooser panels={panels} setEntry={setEntry} />
      {panels.map(panel => (
        <View key={panel.questionnaire.item[0].linkId} ref={panel === panels.at(-1) ? lastPanel : undefined}>
          <PanelFields panel={panel} setEntry={setEntry} />
        </View>
      ))}
    </View>
  )
})
