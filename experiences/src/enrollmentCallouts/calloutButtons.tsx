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

/**
 * If it returns a promise, the button shows a spinner until the promise has settled. The handler itself has to tell the person
 * about a failure.
 */
type PressHandler = () => void | Promise<void>

export interface CalloutButton {
  label: MessageDescriptor
  /** Returns undefined if the button has nothing to open. The callout then leaves the button out. */
  getPressHandler: (props: CalloutProps) => PressHandler | undefined
}

const openPage = ({ pushLink }: CalloutProps, path: string): PressHandler | undefined =>
  pushLink &&
  (() => {
    pushLink(path)
  })

export const viewCallDetails: CalloutButton = {
  label: messages.viewCallDetails,
  getPressHandler: props => {
    const { call, isMobile = isPhone(), setModalContent, setModalVisible } = props
    const schema = call?.callConfirmationSchema
    if (!schema) return undefined
    // On a phone the call is always the visit to a provider: the app has no callout for the intake call.
    if (isMobile) return openPage(props, providerPath)
    if (!setModalContent || !setModalVisible) return undefined
    return () => {
      const link = call.googleCalendarSchedulingEventLink ?? ''
      setModalContent(<CallModalContent {...{ schema, link, setModalVisible }} />)
      setModalVisible(true)
    }
  },
}

/** Opens the page on which a call is booked. */
const scheduleCallAt = (path: string): CalloutButton => ({
  label: messages.scheduleYourCall,
  getPressHandler: props => {
    // Applicants get a link as soon as they can book. The page at `path` then shows the calendar that belongs to it.
    const canBookCall = !!props.call?.schedulingLink
    return canBookCall ? openPage(props, path) : undefined
  },
})
export const scheduleIntakeCall = scheduleCallAt(intakeCallPath)
export const scheduleVisit = scheduleCallAt(providerPath)

/** Opens the programme's own calendar, where the visit to a provider is booked. */
export const openCalendar: CalloutButton = {
  label: messages.scheduleVideoVisit,
  getPressHandler: ({ hpVisitUrl }) => (hpVisitUrl ? () => followLink(hpVisitUrl) : undefined),
}

export const findLab: CalloutButton = {
  label: messages.scheduleMyLabs,
  getPressHandler: props => openPage(props, labPath),
}

export const downloadLabOrder: CalloutButton = {
  label: messages.downloadLabOrder,
  getPressHandler: ({ labOrder }) => labOrder && (() => onLabOrderFormClick(labOrder)),
}
