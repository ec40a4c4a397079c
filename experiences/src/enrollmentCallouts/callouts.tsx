import { useState } from 'react'
import { type EventType } from '../scheduling/schedulingUrls'
import { type CalloutButton } from './calloutButtons'
import { type CalloutProps } from './CalloutProps'
import { type CalloutRow, calloutRows } from './calloutRows'
import { FinalStepsCallout } from './FinalStepsCallout'

const RowCallout = ({ row, ...props }: CalloutProps & { row: CalloutRow }) => {
  const { intent, title, description, icon, buttons = [] } = row
  /** The button whose press handler is still running, such as a download. */
  const [busyButton, setBusyButton] = useState<CalloutButton>()

  const [primaryActionProps, secondaryActionProps] = buttons.flatMap(button => {
    const handlePress = button.getPressHandler(props)
    if (!handlePress) return []
    const loading = button === busyButton
    const onPress = async () => {
      if (loading) return
      const pending = handlePress()
      if (!pending) return
      setBusyButton(button)
      try {
        await pending
      } finally {
        setBusyButton(undefined)
      }
    }
    return { labelMessage: button.label, loading, onPress }
  })

  return (
    <FinalStepsCallout
      {...{ intent, title, description, icon, primaryActionProps, secondaryActionProps }}
      isMobile={props.isMobile}
    />
  )
}

/** Makes a callout that shows the first row whose condition holds. If there is none, it shows nothing. */
const createCallout = (rows: CalloutRow[]) => (props: CalloutProps) => {
  const row = rows.find(({ when }) => when(props))
  return row ? <RowCallout {...props} row={row} /> : null
}

export const BasicInfoCallout = createCallout(calloutRows.basicInformation)
/** The health history. */
export const RoviviHistoryCallout = createCallout(calloutRows.roviviHistory)
/** Whether the insurance covers the treatment. */
export const EligibilityCallout = createCallout(calloutRows.eligibility)
/** The video visit to a provider ("HP"), if it is booked in the programme's own calendar. */
export const HPCallout = createCallout(calloutRows.visit)
export const LabsCallout = createCallout(calloutRows.labs)
/** The final medical approval ("FMA"). */
export const FMACallout = createCallout(calloutRows.finalApproval)

const IntakeCallCallout = createCallout(calloutRows.intakeCall)
const VisitCallCallout = createCallout(calloutRows.visitCall)

/**
 * A call that is booked at the scheduling service, Calendly. The `eventType` is "ic" for the intake call with an enrollment
 * advisor, and "cic" for the video visit to a provider.
 */
export const CalendlyCallout = ({ eventType, ...props }: CalloutProps & { eventType: EventType }) =>
  eventType === 'ic' ? <IntakeCallCallout {...props} /> : <VisitCallCallout {...props} />
