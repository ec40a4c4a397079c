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

type ColorToken<Kind extends string> = Extract<keyof ThemeTokens, `${string}${Kind}Color`>

interface BiomarkerLook {
  title: MessageDescriptor
  solidColor: ColorToken<'Solid'>
  lightColor: ColorToken<'Light'>
  /** The small icon, which is shown beside a plus sign. */
  Icon: LegacyIcon
  /** The theme's token for the space between the plus sign and the icon. By default there is none. */
  iconSpacing?: Extract<keyof ThemeTokens, `biotrackerIconSpacing${string}`>
  /** The icon for headings and menus. */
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

// The functions below take any name of a biomarker in the back end, such as "glucose_measurement".

/** Returns undefined for an unknown name. */
export const lookOf = (alias: string): BiomarkerLook | undefined => {
  const kind = getNormalizedBiomarker(alias)
  return kind ? biomarkerLooks[kind] : undefined
}

/** Returns an empty text for an unknown name. */
export const getTitle = (alias: string) => lookOf(alias)?.title ?? messages.emptyString

/** Returns an empty text for an unknown name. */
export const getColor = (alias: string, theme: ThemeTokens) => {
  const look = lookOf(alias)
  return look ? theme[look.solidColor] : ''
}

/** Returns the space between the plus sign and the icon. */
export const getIconPadding = (alias: string, theme: ThemeTokens) => {
  const spacing = lookOf(alias)?.iconSpacing
  return spacing ? theme[spacing] : 0
}
