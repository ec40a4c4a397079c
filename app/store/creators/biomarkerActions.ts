import { type BiomarkerReadingType } from '../../readings/biomarkers'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'
import { type SyncedReading } from '../meter'

const withType = (biomarkerType: BiomarkerReadingType) => ({ biomarkerType })

/**
 * Counts a reading that is still on its way, for the day on which it was taken. The next load of the biomarker actions has
 * it, if it has arrived.
 */
export const bumpBiomarkerTemporarily = creator(
  ActionType.BUMP_BIOMARKER_TEMPORARILY,
  (biomarkerType: BiomarkerReadingType, time: number) => ({ biomarkerType, time }),
)
/** Takes the last reading back, since it didn't arrive. */
export const restoreBiomarker = creator(ActionType.RESTORE_BIOMARKER, withType)

/** Counts the readings of the blood meter. */
export const bumpMeterBiomarkersTemporarily = creator(
  ActionType.BUMP_METER_BIOMARKERS_TEMPORARILY,
  (biomarkers: Pick<SyncedReading, 'reading_type' | 'occurred_on' | 'value'>[]) => ({ biomarkers }),
)
