import { type SafetyFeedbackItem } from './SyncedReading'
import { ZMSyncScreenSuccess, type ZMSyncScreenSuccessProps } from './ZMSyncScreenSuccess'

interface Props extends Omit<ZMSyncScreenSuccessProps, 'safetyFeedback' | 'onNextPress'> {
  feedbackList: SafetyFeedbackItem[]
}

/** Guides through the readings that need it, and ends with all readings. */
export const ZMSyncScreenSafetyFeedback = ({ feedbackList, ...success }: Props) => (
  <ZMSyncScreenSuccess {...success} safetyFeedback={feedbackList} />
)
