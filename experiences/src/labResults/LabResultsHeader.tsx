import { DropdownSelect } from '@zelto/components/dropdowns/DropdownSelect'
import { useTheme } from '@zelto/components/styled'
import { Heading4 } from '@zelto/components/text/textFamily'
import { platformName } from '@zelto/platform/name'
import { StyleSheet, View } from 'react-native'
import { labResultsMessages } from './labResultsMessages'
import { yearOptions } from './model/yearOptions'

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 20,
    rowGap: 8,
    paddingVertical: 8,
    borderBottomWidth: 1,
    backgroundColor: 'white',
  },
  // Stays at the top while the page scrolls, above the tables' menus and tooltips. Only browsers support "sticky", so React
  // Native's types lack it.
  sticky: { position: 'sticky' as 'absolute', top: 0, zIndex: 1000 },
  period: { minWidth: 150 },
})

interface Props {
  /** One of the values of `yearOptions`. */
  period: string
  setPeriod: (period: string) => void
}

/** The heading of the lab results, with a dropdown for their period. */
export const LabResultsHeader = ({ period, setPeriod }: Props) => (
  <View
    style={[
      styles.row,
      platformName === 'web' && styles.sticky,
      { borderBottomColor: useTheme().questionItemHeadingBorderColor },
    ]}
  >
    <Heading4 message={labResultsMessages.labResults} />
    <View style={styles.period}>
      <DropdownSelect
        title="Period"
        options={yearOptions}
        initialValue={period}
        onSelectOption={value => setPeriod(String(value))}
      />
    </View>
  </View>
)
