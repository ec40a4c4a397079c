import { Checkbox } from '@zelto/components/choices/Checkbox'
import { memo, useId } from 'react'
import { View } from 'react-native'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type PanelKey, QUESTIONNAIRES } from '../questionnaires/QUESTIONNAIRES'
import { type EnteredPanel, type SetEntry } from '../record/LabDataEntryState'
import { openPanel } from '../record/openPanel'
import { StyledLabel, WrappingRow } from './formParts'

interface BoxProps {
  panelKey: PanelKey
  isTicked: boolean
  setEntry: SetEntry
}

const PanelBox = memo(({ panelKey, isTicked, setEntry }: BoxProps) => {
  const { displayMessage, questionnaire } = QUESTIONNAIRES[panelKey]
  const toggle = (panels: EnteredPanel[]) =>
    isTicked
      ? panels.filter(panel => panel.questionnaire !== questionnaire)
      : [...panels, openPanel(questionnaire)]
  return (
    <Checkbox
      testID={panelKey}
      labelMessage={displayMessage}
      isChecked={isTicked}
      onPress={() => setEntry(entry => ({ ...entry, panels: toggle(entry.panels) }))}
    />
  )
})

interface Props {
  panels: EnteredPanel[]
  setEntry: SetEntry
}

/** A box for each panel that staff can fill in. Who unticks a panel drops what was typed into it. */
export const PanelChooser = ({ panels, setEntry }: Props) => {
  const labelId = useId()
  const isTicked = (key: PanelKey) =>
    panels.some(({ questionnaire }) => questionnaire === QUESTIONNAIRES[key].questionnaire)
  return (
    <View role="group" aria-labelledby={labelId} style={{ gap: 12 }}>
      <StyledLabel nativeID={labelId} message={messages.testsOrdered} />
      <WrappingRow>
        {(Object.keys(QUESTIONNAIRES) as PanelKey[]).map(key => (
          <PanelBox key={key} panelKey={key} isTicked={isTicked(key)} setEntry={setEntry} />
        ))}
      </WrappingRow>
    </View>
  )
}
