import { lookOf } from '@zelto/experiences/biomarkers/biomarkerLooks'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { LOGO_SVGS } from '@zelto/theme/iconMaps'

/** The drawing for any name of a biomarker, or the brand's mark for a name that isn't known. */
export const getBiomarkerIcon = (name: string): LegacyIcon =>
  lookOf(name)?.LargeIcon ?? LOGO_SVGS['zelto-logomark-optical']
