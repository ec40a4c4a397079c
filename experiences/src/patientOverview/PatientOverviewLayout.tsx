import { Divider } from '@zelto/components/layout/layout'
import { Base } from '@zelto/components/text/textFamily'
import { isWindowMd, isWindowSm } from '@zelto/utils/windowSize'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { BiomarkerTable } from './BiomarkerTable'
import { summaryOf } from './overviewFacts'
import { Tiles } from './Tiles'

const SUMMARY = 'Summary: '

const styles = StyleSheet.create({
  overview: { gap: 12 },
  label: { fontWeight: '700' },
  wide: { flexDirection: 'row', gap: 8 },
  table: { flexShrink: 1, overflowX: 'auto' } as object,
})

export const PatientOverviewLayout = ({ patient }: { patient: PatientOverviewData }) => {
  const { width } = useWindowDimensions()
  const isNarrow = isWindowSm(width) || isWindowMd(width)
  return (
    <View style={styles.overview}>
      <Base>
        <Base style={styles.label}>{SUMMARY}</Base>
        {summaryOf(patient)}
      </Base>
      <View style={!isNarrow && styles.wide}>
        <Tiles {...{ patient, isNarrow }} />
        {isNarrow && <Divider />}
        <View style={styles.table}>
          <BiomarkerTable patient={patient} />
        </View>
      </View>
    </View>
  )
}
