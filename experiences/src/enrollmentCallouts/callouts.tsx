import { captureException } from '@zelto/platform/crashReporter'
import { useState } from 'react'
import { type CalloutButton } from './calloutButtons'
import { type CalloutProps } from './CalloutProps'
import { type CalloutRow, calloutRows } from './calloutRows'
import { FinalStepsCallout } from './FinalStepsCallout'

const RowCallout = ({ row, ...props }: CalloutProps & { row: CalloutRow }) => {
  const { intent, title, description, icon, buttons = [] } = row
  /** The button whose press handler is still running, such as a download. */
  const [busyButton, setBusyButton] = useState<CalloutButton>()

  // The first button that has something to open is the primary one.
  const [primaryActionProps, secondaryActionProps] = buttons.flatMap(button => {
    const handlePress = button.getPressHandler(props)
    if (!handlePress) return []
    const loading = button === busyButton
    const onPress = async () => {
      if (loading) return
      const pending = handlePress()
      if (!pending) return
      setBusyButton(button)
      await pending.catch(captureException)
      setBusyButton(undefined)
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
/** The call with an enrollment advisor, which is booked at the scheduling service Calendly. */
export const IntakeCallCallout = createCallout(calloutRows.intakeCall)
/** The video visit to a provider, if it is booked at Calendly, too. */
export const CalendlyVisitCallout = createCallout(calloutRows.calendlyVisit)
/** The video visit to a provider, if it is booked in the programme's own calendar, ZeltoCal. */
export const ZeltoCalVisitCallout = createCallout(calloutRows.zeltoCalVisit)
export const LabsCallout = createCallout(calloutRows.labs)
/** The final medical approval. */
export const FinalApprovalCallout = createCallout(calloutRows.finalApproval)
