/*
 * Arranges the summary line, the tiles and the biomarker table for a patient who is already
 * loaded. On a wide window the tiles stand beside the table, and on a narrow one above it with a
 * divider between.
 */
import { Divider } from '@zelto/components/layout/layout'
import { Base } from '@zelto/components/text/textFamily'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { SidewaysScroll } from '../staffViews/SidewaysScroll'
import { useIsNarrow } from '../staffViews/useIsNarrow'
import { BIOMARKERS, BiomarkerTable } from './BiomarkerTable'
import { getSummary } from './overviewFacts'
import { Tiles } from './Tiles'

const SUMMARY = 'Summary: '

const styles = StyleSheet.create({
  overview: { gap: 12 },
  label: { fontWeight: '700' },
  wide: { flexDirection: 'row', gap: 8 },
  table: { flexGrow: 1, flexShrink: 1 },
})

/** The patient overview, once the patient is loaded: a summary, some tiles, and a table of biomarkers. */
export const PatientOverviewLayout = ({ patient }: { patient: PatientOverviewData }) => {
  // Decides both the direction of this layout and, passed on to `Tiles`, the shape of the tiles,
  // so the two can't disagree.
  const isNarrow = useIsNarrow()
  // The table's greatest width grows with the letters, as its columns do: 800 becomes 1200 at a
  // scale of 1.5.
  const { fontScale } = useWindowDimensions()
  return (
    <View style={styles.overview}>
      <Base>
        <Base style={styles.label}>{SUMMARY}</Base>
        {getSummary(patient)}
      </Base>
      <View style={!isNarrow && styles.wide}>
        <Tiles {...{ patient, isNarrow }} />
        {isNarrow && <Divider />}
        <View style={[styles.table, { maxWidth: 800 * fontScale }]}>
          <SidewaysScroll label={BIOMARKERS}>
            <BiomarkerTable patient={patient} />
          </SidewaysScroll>
        </View>
      </View>
    </View>
  )
}
