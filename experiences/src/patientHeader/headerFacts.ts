import { getMostRecentBiomarker } from '@zelto/utils/biomarkers'
import { compact, keyBy } from '@zelto/utils/collections'
import { roundToTenth } from '@zelto/utils/numbers'
import { type PatientDetails, type PatientFlag, type TeamMember } from '@zelto/wire/staffPatient'
import {
  ACTIVE_FLAG_STATUS,
  BMI_CONVERSION_FACTOR,
  DEFAULT_FLAG_COLOR,
  DEFAULT_FLAG_TYPE,
  FLAG_DISPLAY_TO_TYPE_MAPPING,
  FLAG_TYPE_DISPLAY_ORDER,
  FLAG_TYPE_TO_COLOR_MAPPING,
  STATE_OPTIONS,
} from './patientHeaderConstants'

// What the header says of a patient.

type Text = string | null | undefined

/** The patient's id in the address of a page, if there is one. */
export const findPageId = (address: string) =>
  (/user_detail\/(\d+)/.exec(address) ?? /user_id=(\d+)/.exec(address))?.[1]

export const namesOf = ({ firstName, nickname, lastName }: PatientDetails) => {
  const usual = nickname?.trim() && nickname !== firstName ? nickname : undefined
  return {
    shown: compact([firstName, usual && `(${usual})`, lastName]).join(' '),
    /** Gives the initials. */
    avatar: compact([firstName, usual, lastName]).join(' '),
  }
}

interface Chip {
  label: string
  color: 'blue' | 'red' | 'orange' | 'purple'
}

const typeOf = (flag: string) => FLAG_DISPLAY_TO_TYPE_MAPPING[flag] ?? DEFAULT_FLAG_TYPE

/** By their types, and within a type by their names. */
const flagChips = (flags: PatientFlag[]) =>
  compact(flags.map(({ status, code }) => status === ACTIVE_FLAG_STATUS && code?.text))
    .sort()
    .sort((a, b) => FLAG_TYPE_DISPLAY_ORDER.indexOf(typeOf(a)) - FLAG_TYPE_DISPLAY_ORDER.indexOf(typeOf(b)))
    .map((label): Chip => ({ label, color: FLAG_TYPE_TO_COLOR_MAPPING[typeOf(label)] ?? DEFAULT_FLAG_COLOR }))

export const chipsOf = (patient: PatientDetails): Chip[] => {
  const language = patient.preferredLanguage?.language?.coding?.[0]
  const facts = [
    patient.billableCondition?.code?.text,
    patient.currentPlanDefinition?.title?.value,
    language?.code?.startsWith('es') && language.display,
  ]
  return [
    ...compact(facts).map((label): Chip => ({ label, color: 'blue' })),
    ...flagChips(patient.flags ?? []),
  ]
}

/** "Alex Moreno, Elena Duarte (c)". Nothing without a member of the team. */
export const teamText = (member: TeamMember | null | undefined, covering: TeamMember | null | undefined) =>
  compact([
    member?.fullname,
    covering?.fullname && covering.id !== member?.id && `${covering.fullname} (c)`,
  ]).join(', ')

const statesByCode = keyBy(STATE_OPTIONS, ({ value }) => value.toLowerCase())
const statesByName = keyBy(STATE_OPTIONS, ({ label }) => label.defaultMessage.toLowerCase())

export const stateOf = ({ address }: PatientDetails) => {
  const home = address?.find(({ type }) => ['both', 'physical'].includes(type?.toLowerCase() ?? ''))
  const state = home?.state?.toLowerCase() ?? ''
  return (statesByCode[state] ?? statesByName[state])?.value ?? 'Not Available'
}

/** "New York" for "America/New_York". */
export const zoneName = (timezone: Text) => {
  const name = timezone?.replaceAll('_', ' ')
  const parts = name?.split('/') ?? []
  return parts.length === 2 ? parts[1] : name
}

export const bmiText = ({ heightIn, weightObservations }: PatientDetails) => {
  const measured = weightObservations?.filter(({ value }) => value?.value)
  const weight = Number(getMostRecentBiomarker(measured)?.value.value)
  if (!heightIn || !weight) return 'N/A'
  return roundToTenth((weight / heightIn ** 2) * BMI_CONVERSION_FACTOR).toFixed(1)
}

/** What the patient has written, in one line. */
export const lineOf = (text: Text, fallback: string) => text?.trim().replace(/\s/g, ' ') || fallback
