import { type MeterReadingPayload } from '@zelto/wire/meter'
import { type BiomarkerReadingType } from '../../readings/biomarkers'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** `time` is when the reading was taken. */
const readingTaken = (biomarkerType: BiomarkerReadingType, time: number) => ({ biomarkerType, time })

/**
 * Counts a reading as taken while it is being sent. The next load of the biomarker actions replaces this by what the back end
 * counts.
 */
export const addTemporaryCompletion = creator(ActionType.BUMP_BIOMARKER_TEMPORARILY, readingTaken)
/** Undoes `addTemporaryCompletion` for a reading that couldn't be sent. */
export const removeTemporaryCompletion = creator(ActionType.RESTORE_BIOMARKER, readingTaken)

/** Counts readings of the blood meter that the back end has just accepted. */
export const bumpMeterBiomarkersTemporarily = creator(
  ActionType.BUMP_METER_BIOMARKERS_TEMPORARILY,
  (biomarkers: Pick<MeterReadingPayload, 'reading_type' | 'occurred_on' | 'value'>[]) => ({ biomarkers }),
)
