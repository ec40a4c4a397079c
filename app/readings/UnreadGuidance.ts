import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { type ResponseModalTarget } from '../navigation/biomarkerModals'
import { type KnownValue, type ReadingKey } from './KnownValue'

/** A question, guidance or messages of the programme about a reading that was typed in. */
export interface UnreadResponse {
  /** The modal that shows it. */
  response: ResponseModalTarget
  /** When it has arrived, in milliseconds since the epoch. */
  since: number
  /** The reading that it is about, if that is glucose or ketones. */
  about?: ReadingKey
  /** Whether it is the programme's reply to the answer that the person has given. */
  isReply?: true
}

/** What syncs with the blood meter have brought. */
export interface SyncResult {
  records: SyncedReading[]
  guidance: SafetyFeedbackItem[]
  /** Whether the person is waiting for the result. It then opens even if there is nothing new. */
  isAwaited?: boolean
}

/** What somebody still has to read about their readings, and the values that decide about it. */
export interface UnreadGuidance {
  /** In the order in which the app has learned of them. */
  values: KnownValue[]
  responses: UnreadResponse[]
  sync: SyncResult
}
