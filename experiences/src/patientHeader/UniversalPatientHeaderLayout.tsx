import { Button } from '@zelto/components/buttons/Button'
import { Chiclet } from '@zelto/components/labels/Chiclet'
import { Avatar } from '@zelto/components/people/Avatar'
import { useTheme } from '@zelto/components/styled'
import { Base, Heading1 } from '@zelto/components/text/textFamily'
import { getRegistrationDateText } from '@zelto/utils/patientHeaderDates'
import { type PatientDetails } from '@zelto/wire/staffPatient'
import { type ComponentProps, Fragment, useEffect, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { Fact } from './Fact'
import {
  getAdaptationTexts,
  getBmiText,
  getCareTeamText,
  getChips,
  getHomeState,
  getNames,
  getTimeZoneName,
  joinLines,
} from './headerFacts'

/**
 * Returns the properties that make a `Text` a link in a new tab. Only browsers know them, so React Native's types lack them.
 */
const linkInNewTab = (href: string) =>
  ({ accessibilityRole: 'link', href, hrefAttrs: { target: '_blank', rel: 'noopener' } }) as ComponentProps<
    typeof Text
  >

const GAP = '   '

interface FactsProps {
  patient: PatientDetails
  isExpanded: boolean
}

/** The facts that are always visible. If the header isn't expanded, they end after one line. */
const MainFacts = ({ patient, isExpanded }: FactsProps) => {
  const { textBaseLineHeight } = useTheme()
  const { fontScale } = useWindowDimensions()
  const { daysText, adaptationText } = getAdaptationTexts(patient)
  const facts = [
    { label: 'Coach: ', value: getCareTeamText(patient.coach, patient.coveringCoach) },
    { label: 'Provider: ', value: getCareTeamText(patient.provider, patient.coveringProvider) },
    { label: 'State: ', value: getHomeState(patient) },
    { label: 'Time zone: ', value: getTimeZoneName(patient.timezone) },
  ].filter(({ value }) => value)
  const oneLine = { height: (textBaseLineHeight + 4) * fontScale }
  return (
    <Base numberOfLines={isExpanded ? undefined : 1} style={[styles.mainFacts, !isExpanded && oneLine]}>
      <Base style={styles.days}>{daysText}</Base>
      {adaptationText}
      {facts.map(fact => (
        <Fragment key={fact.label}>
          {GAP}
          <Fact {...fact} />
        </Fragment>
      ))}
    </Base>
  )
}

/** The facts that "Show less" hides. */
const MoreFacts = ({ patient }: { patient: PatientDetails }) => (
  <View style={[styles.row, styles.moreFacts]}>
    <Fact label="Registered on: " value={getRegistrationDateText(patient.registeredOn)} />
    <Fact label="Subtype: " value={patient.subtype} />
    <Fact label="BMI: " value={getBmiText(patient)} />
    <Fact label="Primary Why: " value={joinLines(patient.primaryWhy, 'Primary Why not set.')} />
    <Fact label="Primary Goal: " value={joinLines(patient.personalGoal, 'Goal not set.')} />
  </View>
)

interface Props {
  patient: PatientDetails
  /** The URL of the patient's record in the staff portal. It opens when the name is pressed. */
  supUrl: string
  /** Called after each rendering of the header. */
  onRender: () => void
}

/** The patient header, once the patient is loaded. */
export const UniversalPatientHeaderLayout = ({ patient, supUrl, onRender }: Props) => {
  const { fontScale } = useWindowDimensions()
  const [isExpanded, setExpanded] = useState(true)
  // Without a list of dependencies, the effect runs after each rendering.
  useEffect(() => {
    onRender()
  })

  const { displayName, avatarName } = getNames(patient)
  return (
    <View style={styles.header}>
      <Avatar size="lg" username={avatarName} imageUrl={patient.photoUrl ?? undefined} />
      {/* On a phone with large letters, the texts move below the photo. They would be too narrow beside it. */}
      <View style={[styles.texts, { flexBasis: 150 * fontScale }]}>
        <View style={styles.row}>
          <Heading1 style={styles.name}>
            <Text {...linkInNewTab(supUrl)}>{displayName}</Text>
          </Heading1>
          {getChips(patient).map(({ label, color }, index) => (
            // Not the label as the key: two flags may have the same name.
            <Chiclet key={index} label={label} color={color} style={styles.chip} />
          ))}
        </View>
        <View style={styles.row}>
          <MainFacts patient={patient} isExpanded={isExpanded} />
          <Button
            appearance="link"
            intent="secondary"
            size="small"
            aria-expanded={isExpanded}
            // Both texts have the same id, which is only right because pages for staff aren't translated.
            labelMessage={{
              id: 'patientHeader.showDetailsToggle',
              defaultMessage: `Show ${isExpanded ? 'less' : 'more'}`,
            }}
            onPress={() => setExpanded(!isExpanded)}
          />
        </View>
        {isExpanded && <MoreFacts patient={patient} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  texts: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 4 },
  name: { maxWidth: '100%' },
  chip: { marginHorizontal: 0, maxWidth: '100%' },
  mainFacts: { flexShrink: 1, minWidth: 0 },
  days: { fontWeight: '700' },
  moreFacts: { marginTop: 5 },
})
