// The texts that the patient header shows, made from the patient's record.

import { getMostRecentBiomarker } from '@zelto/utils/biomarkers'
import { compact, keyBy } from '@zelto/utils/collections'
import { roundToTenth } from '@zelto/utils/numbers'
import { calculateDaysSinceDate, getAdaptationDaysText } from '@zelto/utils/patientHeaderDates'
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

type OptionalText = string | null | undefined

/** Returns the patient's id from the URL of a page in the staff portal, or undefined if the URL has none. */
export const getPatientIdFromUrl = (url: string) =>
  (/user_detail\/(\d+)/.exec(url) ?? /user_id=(\d+)/.exec(url))?.[1]

const MAX_NICKNAME_LENGTH = 40

/**
 * Patients choose their nickname themselves. It must not hide what else the header says: without signs for the direction of
 * writing, it can't turn round the legal name beside it.
 */
const cleanNickname = (nickname: OptionalText) => {
  const onOneLine = (nickname ?? '')
    .replace(/\p{Bidi_Control}/gu, '')
    .replace(/\s+/g, ' ')
    .trim()
  // A list of letters, since the end of a text could fall into the middle of an emoji.
  return [...onOneLine].slice(0, MAX_NICKNAME_LENGTH).join('')
}

export const getNames = ({ firstName, nickname, lastName }: PatientDetails) => {
  const cleanedNickname = cleanNickname(nickname)
  const shownNickname = cleanedNickname !== firstName && cleanedNickname
  return {
    displayName: compact([firstName, shownNickname && `(${shownNickname})`, lastName]).join(' '),
    /** The name whose initials replace a missing photo. Without brackets, since one would count as an initial. */
    avatarName: compact([firstName, shownNickname, lastName]).join(' '),
  }
}

/** Returns "12 days " and "into adaptation", or "3 days " and "until adaptation" if the day is still to come. */
export const getAdaptationTexts = ({ adaptedOn }: PatientDetails) => {
  const days = calculateDaysSinceDate(adaptedOn)
  return {
    // The unit is a fixed text, also after one day: "1 days".
    daysText: days === null ? '' : `${Math.abs(days)} days `,
    adaptationText: getAdaptationDaysText(days),
  }
}

interface Chip {
  label: string
  color: 'blue' | 'red' | 'orange' | 'purple'
}

const getFlagType = (flagName: string) => FLAG_DISPLAY_TO_TYPE_MAPPING[flagName] ?? DEFAULT_FLAG_TYPE
const getFlagPosition = (flagName: string) => FLAG_TYPE_DISPLAY_ORDER.indexOf(getFlagType(flagName))

/** Returns a chip for each active flag, sorted by the types of the flags, and by name within a type. */
const getFlagChips = (flags: PatientFlag[]) =>
  compact(flags.map(({ status, code }) => status === ACTIVE_FLAG_STATUS && code?.text))
    .sort()
    .sort((first, second) => getFlagPosition(first) - getFlagPosition(second))
    .map((label): Chip => ({
      label,
      color: FLAG_TYPE_TO_COLOR_MAPPING[getFlagType(label)] ?? DEFAULT_FLAG_COLOR,
    }))

/** Returns the chips beside the patient's name, in the order in which they are shown. */
export const getChips = (patient: PatientDetails): Chip[] => {
  const language = patient.preferredLanguage?.language?.coding?.[0]
  const blueLabels = compact([
    patient.billableCondition?.code?.text,
    patient.currentPlanDefinition?.title?.value,
    // Patients speak English or Spanish. English is the usual case, and needs no chip.
    language?.code?.startsWith('es') && language.display,
  ])
  return [
    ...blueLabels.map((label): Chip => ({ label, color: 'blue' })),
    ...getFlagChips(patient.flags ?? []),
  ]
}

/** Returns "Alex Moreno, Elena Duarte (c)": a member of the care team, and who is covering for them at the moment. */
export const getCareTeamText = (
  member: TeamMember | null | undefined,
  covering: TeamMember | null | undefined,
) => {
  const isCovered = !!covering?.fullname && covering.id !== member?.id
  return compact([member?.fullname, isCovered && `${covering.fullname} (c)`]).join(', ')
}

const statesByCode = keyBy(STATE_OPTIONS, ({ value }) => value.toLowerCase())
const statesByName = keyBy(STATE_OPTIONS, ({ label }) => label.defaultMessage.toLowerCase())

/** Returns the code of the state in which the patient lives, such as "TX". The record may have the code or the name. */
export const getHomeState = ({ address }: PatientDetails) => {
  const home = address?.find(({ type }) => ['both', 'physical'].includes(type?.toLowerCase() ?? ''))
  const state = home?.state?.toLowerCase() ?? ''
  return (statesByCode[state] ?? statesByName[state])?.value ?? 'Not Available'
}

/** Returns "New York" for "America/New_York". Longer names stay complete: "America/Indiana/Knox". */
export const getTimeZoneName = (timezone: OptionalText) => {
  const name = timezone?.replaceAll('_', ' ')
  const parts = name?.split('/') ?? []
  return parts.length === 2 ? parts[1] : name
}

export const getBmiText = ({ heightIn, weightObservations }: PatientDetails) => {
  const measured = weightObservations?.filter(({ value }) => value?.value)
  const weight = Number(getMostRecentBiomarker(measured)?.value.value)
  if (!heightIn || !weight) return 'N/A'
  return roundToTenth((weight / heightIn ** 2) * BMI_CONVERSION_FACTOR).toFixed(1)
}

/** Puts a text that the patient has written into one line. Returns `fallback` if there is no text. */
export const joinLines = (text: OptionalText, fallback: string) =>
  text?.trim().replace(/\s/g, ' ') || fallback
