import { Button } from '@zelto/components/buttons/Button'
import { Checkbox } from '@zelto/components/choices/Checkbox'
import { StyleSheet, View } from 'react-native'
import { checkboxMessage, initialDisplayValues, labResultsMessages } from './labResultsMessages'

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 20,
    rowGap: 8,
    maxWidth: 1000,
  },
})

interface Props {
  /** Whether each panel is shown, by its name. */
  selections: Record<string, boolean>
  setSelections: (selections: Record<string, boolean>) => void
}

/** The checkboxes with which staff select the panels to show. */
export const PanelDisplayChooser = ({ selections, setSelections }: Props) => {
  const panelNames = Object.keys(initialDisplayValues)
  const isAnySelected = panelNames.some(name => selections[name])
  return (
    <View role="group" aria-label="Panels" style={styles.row}>
      {panelNames.map(name => (
        <Checkbox
          key={name}
          labelMessage={checkboxMessage(name)}
          isChecked={selections[name]}
          onPress={() => setSelections({ ...selections, [name]: !selections[name] })}
        />
      ))}
      <Button
        appearance="minimal"
        intent="secondary"
        labelMessage={labResultsMessages[isAnySelected ? 'deselectAll' : 'selectAll']}
        // "Select All" selects only the core panels, like at the start.
        onPress={() => setSelections(isAnySelected ? {} : initialDisplayValues)}
      />
    </View>
  )
}
