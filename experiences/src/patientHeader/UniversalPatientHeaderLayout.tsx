import { Button } from '@zelto/components/buttons/Button'
import { Chiclet } from '@zelto/components/labels/Chiclet'
import { Avatar } from '@zelto/components/people/Avatar'
import { useTheme } from '@zelto/components/styled'
import { Base, Heading1 } from '@zelto/components/text/textFamily'
import {
  calculateDaysSinceDate,
  getAdaptationDaysText,
  getRegistrationDateText,
} from '@zelto/utils/patientHeaderDates'
import { type PatientDetails } from '@zelto/wire/staffPatient'
import { type ComponentProps, Fragment, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { Fact } from './Fact'
import { bmiText, chipsOf, lineOf, namesOf, stateOf, teamText, zoneName } from './headerFacts'

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  texts: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 4 },
  chip: { marginHorizontal: 0, maxWidth: '100%' },
  line: { flexShrink: 1, minWidth: 0 },
  days: { fontWeight: '700' },
  details: { marginTop: 5 },
})

/** Opens in a new tab. */
const linkTo = (href: string) =>
  ({ accessibilityRole: 'link', href, hrefAttrs: { target: '_blank', rel: 'noopener' } }) as ComponentProps<
    typeof Text
  >

const GAP = '   '

interface Props {
  patient: PatientDetails
  supUrl: string
  onRender: () => void
}

export const UniversalPatientHeaderLayout = ({ patient, supUrl, onRender }: Props) => {
  const { textBaseLineHeight } = useTheme()
  const { fontScale } = useWindowDimensions()
  const [isExpanded, setExpanded] = useState(true)
  const tell = useEffectEvent(onRender)
  useEffect(() => tell())
  const names = namesOf(patient)
  const days = calculateDaysSinceDate(patient.adaptedOn)
  const count = days === null ? '' : `${Math.abs(days)} days `
  const inLine = [
    { label: 'Coach: ', value: teamText(patient.coach, patient.coveringCoach) },
    { label: 'Provider: ', value: teamText(patient.provider, patient.coveringProvider) },
    { label: 'State: ', value: stateOf(patient) },
    { label: 'Time zone: ', value: zoneName(patient.timezone) },
  ].filter(({ value }) => value)
  return (
    <View style={styles.header}>
      <Avatar size="lg" username={names.avatar} imageUrl={patient.photoUrl ?? undefined} />
      {/* Large texts stand below the photo on a phone, where they would have too little room beside it. */}
      <View style={[styles.texts, { flexBasis: 150 * fontScale }]}>
        <View style={styles.row}>
          <Heading1>
            <Text {...linkTo(supUrl)}>{names.shown}</Text>
          </Heading1>
          {chipsOf(patient).map(({ label, color }, index) => (
            // Two flags may have the same name.
            <Chiclet key={index} label={label} color={color} style={styles.chip} />
          ))}
        </View>
        <View style={styles.row}>
          <Base
            numberOfLines={isExpanded ? undefined : 1}
            style={[styles.line, !isExpanded && { height: (textBaseLineHeight + 4) * fontScale }]}
          >
            <Base style={styles.days}>{count}</Base>
            {getAdaptationDaysText(days)}
            {inLine.map(fact => (
              <Fragment key={fact.label}>
                {GAP}
                <Fact {...fact} />
              </Fragment>
            ))}
          </Base>
          <Button
            appearance="link"
            intent="secondary"
            size="small"
            aria-expanded={isExpanded}
            labelMessage={{
              id: 'patientHeader.showDetailsToggle',
              defaultMessage: `Show ${isExpanded ? 'less' : 'more'}`,
            }}
            onPress={() => setExpanded(!isExpanded)}
          />
        </View>
        {isExpanded && (
          <View style={[styles.row, styles.details]}>
            <Fact label="Registered on: " value={getRegistrationDateText(patient.registeredOn)} />
            <Fact label="Subtype: " value={patient.subtype} />
            <Fact label="BMI: " value={bmiText(patient)} />
            <Fact label="Primary Why: " value={lineOf(patient.primaryWhy, 'Primary Why not set.')} />
            <Fact label="Primary Goal: " value={lineOf(patient.personalGoal, 'Goal not set.')} />
          </View>
        )}
      </View>
    </View>
  )
}
