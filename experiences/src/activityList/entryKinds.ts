import {
  BloodPressureIcon,
  CalendarPlusIconFill,
  GlucoseIcon,
  KetonesIcon,
  SymptomsIcon,
  WeightIcon,
} from '@zelto/icons/handDrawnIcons'
import { type ComponentType } from 'react'
import { type ViewStyle } from 'react-native'

interface EntryKind {
  isKind: (type: string) => boolean
  Icon: ComponentType
  /** Corrects the different margins of the icons, so that they line up with the label. */
  iconStyle: ViewStyle
}

/** The back end names most types in two ways. */
const isOneOf =
  (...types: string[]) =>
  (type: string) =>
    types.includes(type)

export const isGlucose = isOneOf('glucose', 'glucose_measurement')
export const isKetone = isOneOf('ketone', 'ketone_measurement')
export const isSymptom = isOneOf('symptoms', 'symptom_measurement')
export const isBloodPressure = isOneOf('blood_pressure', 'blood_pressure_measurement')
export const isWeight = isOneOf('weight', 'weight_measurement')
export const isPersonalNote = isOneOf('personal_note')

const KINDS: EntryKind[] = [
  { isKind: isGlucose, Icon: GlucoseIcon, iconStyle: { marginTop: -3, marginRight: 2 } },
  { isKind: isKetone, Icon: KetonesIcon, iconStyle: { marginTop: -3, marginRight: 2 } },
  { isKind: isSymptom, Icon: SymptomsIcon, iconStyle: { marginTop: -3, marginRight: 2 } },
  { isKind: isBloodPressure, Icon: BloodPressureIcon, iconStyle: { marginTop: -3, marginLeft: -3 } },
  { isKind: isWeight, Icon: WeightIcon, iconStyle: { marginTop: -3, marginLeft: -3 } },
  {
    isKind: isPersonalNote,
    Icon: CalendarPlusIconFill,
    iconStyle: { marginTop: -3, marginLeft: -3, paddingLeft: 2 },
  },
]

/** Returns the kind of an entry, which has its icon. Undefined for an unknown type. */
export const kindOf = (type: string) => KINDS.find(({ isKind }) => isKind(type))
