import { followLink } from '@zelto/platform/links/followLink'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { onLabOrderFormClick } from '@zelto/utils/labOrder'
import { isMobile as isPhone } from '../isMobile'
import { CallModalContent } from './CallModalContent'
import { type CalloutProps } from './CalloutProps'

const intakeCallPath = '/enrollment/schedule-call'
const providerPath = '/enrollment/provider-visit'
const labPath = '/enrollment/find-a-lab'

export interface CalloutButton {
  label: MessageDescriptor
  /**
   * Gives what a press does. There is no button if it gives nothing. If a press gives a promise, the button shows a spinner
   * until that has ended.
   */
  action: (props: CalloutProps) => (() => void | Promise<void>) | undefined
}

const leadTo =
  (path: string) =>
  ({ pushLink }: CalloutProps) =>
    pushLink && (() => void pushLink(path))

const showCallDetails = (props: CalloutProps) => {
  const { call, isMobile = isPhone(), setModalContent, setModalVisible } = props
  const schema = call?.callConfirmationSchema
  if (!schema) return undefined
  if (isMobile) return leadTo(providerPath)(props)
  if (!setModalContent || !setModalVisible) return undefined
  return () => {
    const link = call.googleCalendarSchedulingEventLink ?? ''
    setModalContent(<CallModalContent {...{ schema, link, setModalVisible }} />)
    setModalVisible(true)
  }
}

const scheduleCall = (path: string): CalloutButton => ({
  label: messages.scheduleYourCall,
  action: props => (props.call?.schedulingLink ? leadTo(path)(props) : undefined),
})

export const viewCallDetails: CalloutButton = { label: messages.viewCallDetails, action: showCallDetails }
export const scheduleIntakeCall = scheduleCall(intakeCallPath)
export const scheduleVisit = scheduleCall(providerPath)
export const openCalendar: CalloutButton = {
  label: messages.scheduleVideoVisit,
  action: ({ hpVisitUrl }) => (hpVisitUrl ? () => void followLink(hpVisitUrl) : undefined),
}
export const findLab: CalloutButton = { label: messages.scheduleMyLabs, action: leadTo(labPath) }
export const downloadLabOrder: CalloutButton = {
  label: messages.downloadLabOrder,
  action: ({ labOrder }) => labOrder && (() => onLabOrderFormClick(labOrder)),
}
