/*
 * Joins a fixed list of biomarkers with the patient's targets, and shows a row for each biomarker
 * that suits the plan and has a frequency. Order and labels come from the list, not from the
 * store, so a target of a type that is not listed gets no row.
 */
import { AppText } from '@zelto/theme/AppText'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { createElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { getBiomarkerIcon } from '../../components/pictures/getBiomarkerIcon'
import { shouldFilterBiomarker } from '../../store/plans'
import { type TrackingTarget } from '../../store/slices/userTracking'
import MenuTableRow from '../menu/MenuTableRow'

const ICON_SIZE = 26

const styles = StyleSheet.create({
  biomarker: { flexDirection: 'row', alignItems: 'center', gap: Space[4], flexShrink: 1 },
  label: { flexShrink: 1 },
  frequency: { flexShrink: 1, textAlign: 'right' },
})

/**
 * The order here is the order on the screen. `name` has to equal the `type` of a target, and it
 * also selects the icon and is what the plan is checked against.
 */
const BIOMARKERS = [
  { name: 'glucose', label: messages.carePlanGlucose },
  { name: 'ketone', label: messages.ketones },
  { name: 'blood_pressure', label: messages.bloodPressure },
  { name: 'weight', label: messages.weight },
  { name: 'symptom', label: messages.symptoms },
]

interface Props {
  planDefinitionName: string | undefined
  userTracking: TrackingTarget[]
}

/** What the patient should measure, and how often. */
export const TrackingSection = ({ planDefinitionName, userTracking }: Props) => {
  // A biomarker stays when `shouldFilterBiomarker` returns true. `find` takes the first target of
  // a type, so glucose with 'Daily' and then 'Weekly' shows 'Daily'. The last filter drops
  // biomarkers without a target as well as those with an empty frequency, so weight with '' gets
  // no row.
  const rows = BIOMARKERS.filter(({ name }) => shouldFilterBiomarker(name, planDefinitionName))
    .map(row => ({
      ...row,
      frequency: userTracking.find(({ type }) => type === row.name)?.formattedFrequency,
    }))
    .filter(({ frequency }) => frequency)
  return (
    <SeparatedList showLast={false}>
      {rows.map(({ name, label, frequency }) => (
        <MenuTableRow key={name}>
          <View style={styles.biomarker}>
            <View aria-hidden>
              {createElement(getBiomarkerIcon(name), { width: ICON_SIZE, height: ICON_SIZE })}
            </View>
            <AppText message={label} style={styles.label} />
          </View>
          <AppText style={styles.frequency}>{frequency}</AppText>
        </MenuTableRow>
      ))}
    </SeparatedList>
  )
}
