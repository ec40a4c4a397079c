import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { View } from 'react-native'
import { GOVERNMENT_PAYER_DEPLOYMENT_KEY } from '../contentIds'
import { addressed } from './addressed'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { Paragraph } from './Paragraph'
import { PayerWaitlist } from './PayerWaitlist'
import { standingDetails, type StandingProps } from './standingDetails'
import { SupportLine } from './SupportLine'

const HEADINGS: Partial<Record<string, MessageDescriptor>> = {
  prelaunch: messages.prelaunchAlmostReady,
  waitlisted: messages.addedToWaitlist,
  soft_waitlisted: messages.addedToWaitlist,
  not_qualified: messages.youAreNotCovered,
}

const Standing = ({ status, isReferral = false, ...rest }: EnrollmentStatusProps & StandingProps) => {
  const Details = standingDetails[status] ?? standingDetails.disqualified
  return (
    <View>
      <Heading>{useMessageText(HEADINGS[status] ?? addressed('sorryZeltoNotReady', isReferral))}</Heading>
      <Paragraph message={addressed('thankYouForInterest', isReferral)} />
      <Details {...rest} isReferral={isReferral} />
      <SupportLine />
    </View>
  )
}

/** Tells applicants why their enrollment doesn't go on, and what they can do. */
export const EnrollmentStatusScreen = ({ deploymentKey, ...rest }: EnrollmentStatusProps & StandingProps) =>
  deploymentKey === GOVERNMENT_PAYER_DEPLOYMENT_KEY ? <PayerWaitlist /> : <Standing {...rest} />
