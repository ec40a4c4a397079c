import { type EventType } from '@zelto/experiences/scheduling/schedulingUrls'

/** The name that the scheduling service and the enrollment portal have for a video visit to a provider. */
export const PROVIDER_VISIT: EventType = 'cic'
