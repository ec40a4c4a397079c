import { type EventType } from '../scheduling/schedulingUrls'
import { type CalloutProps } from './CalloutProps'
import { CalendlyVisitCallout, IntakeCallCallout } from './callouts'

/**
 * For websites: the callout of a call that is booked at the scheduling service Calendly. The `eventType` is "ic" for the intake
 * call with an enrollment advisor, and "cic" for the video visit to a provider.
 */
export const CalendlyCallout = ({ eventType, ...props }: CalloutProps & { eventType: EventType }) =>
  eventType === 'ic' ? <IntakeCallCallout {...props} /> : <CalendlyVisitCallout {...props} />
