import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { View } from 'react-native'
import { GOVERNMENT_PAYER_DEPLOYMENT_KEY } from '../contentIds'
import { IconItem } from '../dynamicForm/IconItem'
import { type EnrollmentStatusProps, type StatusDetailsProps } from './EnrollmentStatusProps'
import { getWording } from './getWording'
import { Paragraph } from './Paragraph'
import { PayerWaitlist } from './PayerWaitlist'
import { statusDetails } from './statusDetails'
import { SupportLine } from './SupportLine'

const HEADINGS: Partial<Record<string, MessageDescriptor>> = {
  prelaunch: messages.prelaunchAlmostReady,
  waitlisted: messages.addedToWaitlist,
  soft_waitlisted: messages.addedToWaitlist,
  not_qualified: messages.youAreNotCovered,
}

// The page for who is disqualified is full without one.
const ICONS: Partial<Record<string, string>> = {
  prelaunch: 'PhoneEmailIcon',
  waitlisted: 'PhoneEmailIcon',
  soft_waitlisted: 'PhoneEmailIcon',
  not_qualified: 'InsuranceCardIcon',
}

const StatusPage = ({ status, isReferral = false, ...rest }: EnrollmentStatusProps & StatusDetailsProps) => {
  // The details for "disqualified" also fit a status that this version doesn't know: if no reasons are given, they only say
  // that the programme isn't ready for the person yet.
  const Details = statusDetails[status] ?? statusDetails.disqualified
  return (
    <View>
      <IconItem
        icon={ICONS[status]}
        title={HEADINGS[status] ?? getWording('sorryZeltoNotReady', { isReferral })}
      />
      <Paragraph message={getWording('thankYouForInterest', { isReferral })} />
      <Details {...rest} isReferral={isReferral} />
      <SupportLine />
    </View>
  )
}

/** Says why an application can't go on, and what the applicant can do. */
export const EnrollmentStatusScreen = ({
  deploymentKey,
  ...rest
}: EnrollmentStatusProps & StatusDetailsProps) =>
  deploymentKey === GOVERNMENT_PAYER_DEPLOYMENT_KEY ? <PayerWaitlist /> : <StatusPage {...rest} />
