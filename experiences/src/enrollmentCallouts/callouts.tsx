import { type EventType } from '../scheduling/schedulingUrls'
import { type CalloutProps } from './CalloutProps'
import { type CalloutRow, calloutRows } from './calloutRows'
import { FinalStepsCallout } from './FinalStepsCallout'

const calloutOf = (rows: CalloutRow[]) => (props: CalloutProps) => {
  const row = rows.find(({ when }) => when(props))
  if (!row) return null
  const { intent, title, description, icon, buttons = [] } = row
  const [primaryActionProps, secondaryActionProps] = buttons.flatMap(({ label, action }) => {
    const onPress = action(props)
    return onPress ? { labelMessage: label, onPress } : []
  })
  return (
    <FinalStepsCallout
      {...{ intent, title, description, icon, primaryActionProps, secondaryActionProps }}
      isMobile={props.isMobile}
    />
  )
}

export const BasicInfoCallout = calloutOf(calloutRows.basicInformation)
export const RoviviHistoryCallout = calloutOf(calloutRows.roviviHistory)
export const EligibilityCallout = calloutOf(calloutRows.eligibility)
export const HPCallout = calloutOf(calloutRows.visit)
export const LabsCallout = calloutOf(calloutRows.labs)
/** The final medical approval. */
export const FMACallout = calloutOf(calloutRows.finalApproval)

const callCallouts = { ic: calloutOf(calloutRows.intakeCall), cic: calloutOf(calloutRows.visitCall) }

/** A call that is booked at the scheduling service. */
export const CalendlyCallout = ({ eventType, ...props }: CalloutProps & { eventType: EventType }) => {
  const CallCallout = callCallouts[eventType]
  return <CallCallout {...props} />
}
