import { type MeterReadingPayload } from '@zelto/wire/meter'
import { type BiomarkerReadingType } from '../../readings/biomarkers'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** `time` is when the reading was taken. */
const readingTaken = (biomarkerType: BiomarkerReadingType, time: number) => ({ biomarkerType, time })

/** Counts a reading that is still on its way, until the next load of the biomarker actions. */
export const bumpBiomarkerTemporarily = creator(ActionType.BUMP_BIOMARKER_TEMPORARILY, readingTaken)
/** No longer counts it, since it didn't arrive. */
export const restoreBiomarker = creator(ActionType.RESTORE_BIOMARKER, readingTaken)

/** Counts the readings of the blood meter. */
export const bumpMeterBiomarkersTemporarily = creator(
  ActionType.BUMP_METER_BIOMARKERS_TEMPORARILY,
  (biomarkers: Pick<MeterReadingPayload, 'reading_type' | 'occurred_on' | 'value'>[]) => ({ biomarkers }),
)
