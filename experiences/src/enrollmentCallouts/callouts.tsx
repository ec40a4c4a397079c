import { useState } from 'react'
import { type EventType } from '../scheduling/schedulingUrls'
import { type CalloutButton } from './calloutButtons'
import { type CalloutProps } from './CalloutProps'
import { type CalloutRow, calloutRows } from './calloutRows'
import { FinalStepsCallout } from './FinalStepsCallout'

const RowCallout = ({ row, ...props }: CalloutProps & { row: CalloutRow }) => {
  const { intent, title, description, icon, buttons = [] } = row
  const [busyButton, setBusyButton] = useState<CalloutButton>()
  const [primaryActionProps, secondaryActionProps] = buttons.flatMap(button => {
    const press = button.action(props)
    if (!press) return []
    const loading = button === busyButton
    const onPress = async () => {
      const work = loading ? undefined : press()
      if (!work) return
      setBusyButton(button)
      await work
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

const calloutOf = (rows: CalloutRow[]) => (props: CalloutProps) => {
  const row = rows.find(({ when }) => when(props))
  return row ? <RowCallout {...props} row={row} /> : null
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
