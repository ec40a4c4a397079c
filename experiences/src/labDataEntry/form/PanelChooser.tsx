/*
 * Draws one checkbox for each entry of `QUESTIONNAIRES` and holds no selection of its own. Whether
 * a box is checked is worked out from `panels`, and a press hands `setEntry` an updater that
 * builds the next list, which comes back through the props. Both steps recognize a panel by the
 * identity of its questionnaire object, so an entered panel has to hold the very object from
 * `QUESTIONNAIRES`; a copy would show as unselected.
 */
import { Checkbox } from '@zelto/components/choices/Checkbox'
import { HelperText } from '@zelto/components/text/textFamily'
import { memo, useId } from 'react'
import { View } from 'react-native'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type PanelKey, QUESTIONNAIRES } from '../questionnaires/QUESTIONNAIRES'
import { type EnteredPanel, type SetEntry } from '../record/LabDataEntryState'
import { openPanel } from '../record/openPanel'
import { StyledLabel, WrappingRow } from './formParts'

interface CheckboxProps {
  panelKey: PanelKey
  isSelected: boolean
  setEntry: SetEntry
}

const PanelCheckbox = memo(({ panelKey, isSelected, setEntry }: CheckboxProps) => {
  const { displayMessage, questionnaire } = QUESTIONNAIRES[panelKey]
  // With lipid and TSH entered, unselecting lipid leaves TSH alone, and selecting it again gives
  // TSH, then lipid.
  const toggle = (panels: EnteredPanel[]) =>
    isSelected
      ? panels.filter(panel => panel.questionnaire !== questionnaire)
      : [...panels, openPanel(questionnaire)]
  return (
    <Checkbox
      testID={panelKey}
      labelMessage={displayMessage}
      isChecked={isSelected}
      onPress={() => setEntry(entry => ({ ...entry, panels: toggle(entry.panels) }))}
    />
  )
})

interface Props {
  panels: EnteredPanel[]
  setEntry: SetEntry
}

/**
 * The checkboxes for the panels of a report. A selected panel is added at the end of `panels`, with empty fields. Unselecting it
 * discards what was typed in these.
 */
export const PanelChooser = ({ panels, setEntry }: Props) => {
  const labelId = useId()
  const hintId = useId()
  // Passing down this boolean instead of `panels` lets `memo` skip the boxes that a press doesn't
  // change.
  const isSelected = (key: PanelKey) =>
    panels.some(({ questionnaire }) => questionnaire === QUESTIONNAIRES[key].questionnaire)
  return (
    <View role="group" aria-labelledby={labelId} aria-describedby={hintId} style={{ gap: 12 }}>
      <StyledLabel nativeID={labelId} message={messages.testsOrdered} />
      <HelperText nativeID={hintId} message={messages.testsOrderedKeyboardHint} />
      <WrappingRow>
        {(Object.keys(QUESTIONNAIRES) as PanelKey[]).map(key => (
          <PanelCheckbox key={key} panelKey={key} isSelected={isSelected(key)} setEntry={setEntry} />
        ))}
      </WrappingRow>
    </View>
  )
}
