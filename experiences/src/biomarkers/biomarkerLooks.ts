import {
  GlucoseIconLarge,
  IconBp,
  KetonesIconLarge,
  SymptomsIconLarge,
  WeightIconLarge,
} from '@zelto/icons/generatedSvgIcons'
import {
  BloodPressureIcon,
  GlucoseIcon,
  KetonesIcon,
  SymptomsIcon,
  WeightIcon,
} from '@zelto/icons/handDrawnIcons'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type Biomarker, getNormalizedBiomarker } from './biomarkerKind'

interface BiomarkerLook {
  title: MessageDescriptor
  solidColor: keyof ThemeTokens
  lightColor: keyof ThemeTokens
  /** Beside a plus sign. */
  Icon: LegacyIcon
  /** What stands between the plus sign and the icon. */
  iconSpacing?: keyof ThemeTokens
  /** In headings and menus. */
  LargeIcon: LegacyIcon
}

export const biomarkerLooks: Record<Biomarker, BiomarkerLook> = {
  glucose: {
    title: messages.glucose,
    solidColor: 'glucoseSolidColor',
    lightColor: 'glucoseLightColor',
    Icon: GlucoseIcon,
    iconSpacing: 'biotrackerIconSpacingMedium',
    LargeIcon: GlucoseIconLarge,
  },
  ketone: {
    title: messages.ketones,
    solidColor: 'ketonesSolidColor',
    lightColor: 'ketonesLightColor',
    Icon: KetonesIcon,
    iconSpacing: 'biotrackerIconSpacingMedium',
    LargeIcon: KetonesIconLarge,
  },
  weight: {
    title: messages.weight,
    solidColor: 'weightSolidColor',
    lightColor: 'weightLightColor',
    Icon: WeightIcon,
    LargeIcon: WeightIconLarge,
  },
  'blood pressure': {
    title: messages.bloodPressure,
    solidColor: 'bloodPressureSolidColor',
    lightColor: 'bloodPressureLightColor',
    Icon: BloodPressureIcon,
    LargeIcon: IconBp,
  },
  symptom: {
    title: messages.symptoms,
    solidColor: 'symptomsSolidColor',
    lightColor: 'symptomsLightColor',
    Icon: SymptomsIcon,
    iconSpacing: 'biotrackerIconSpacingSmall',
    LargeIcon: SymptomsIconLarge,
  },
}

/** Undefined for a name that isn't known. */
export const lookOf = (alias: string): BiomarkerLook | undefined => {
  const kind = getNormalizedBiomarker(alias)
  return kind ? biomarkerLooks[kind] : undefined
}
