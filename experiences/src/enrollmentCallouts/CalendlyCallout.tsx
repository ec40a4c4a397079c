import { type EventType, INTAKE_CALL } from '../scheduling/schedulingUrls'
import { type CalloutProps } from './CalloutProps'
import { CalendlyVisitCallout, IntakeCallCallout } from './callouts'

/** For websites: the callout of a call that is booked at the scheduling service Calendly. */
export const CalendlyCallout = ({ eventType, ...props }: CalloutProps & { eventType: EventType }) =>
  eventType === INTAKE_CALL ? <IntakeCallCallout {...props} /> : <CalendlyVisitCallout {...props} />
