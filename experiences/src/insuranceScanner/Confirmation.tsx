import { Label } from '@zelto/components/text/textFamily'
import { PhoneEmailIcon } from '@zelto/icons/handDrawn/insurance'
import { messages } from '@zelto/translations/enrollment'
import { InsuranceHeading2, InsuranceHeading3 } from './deviceStyles'
import { Paragraph } from './Paragraph'
import { StyledBlueBox } from './StyledBlueBox'

interface Props {
  user?: { email: string }
  /** Whether the person has skipped the insurance, and so reads of the next steps only. */
  useNonSubmitMessage?: boolean
}

/** The last screen. Tells that an email follows with a link for the next steps. */
export const Confirmation = ({ user, useNonSubmitMessage: hasSkipped = false }: Props) => (
  <>
    <InsuranceHeading2 message={hasSkipped ? messages.confirmationHeaderHH : messages.confirmationHeader} />
    <Paragraph message={hasSkipped ? messages.nonSubmitMessage : messages.nextStepDialogue} />
    <StyledBlueBox direction="column" style={{ alignItems: 'center' }}>
      <PhoneEmailIcon />
      <InsuranceHeading3 message={messages.nextStepSubheader} />
      {user && (
        <>
          <Paragraph message={messages.nextStepDirectionLink} />
          <Label style={{ maxWidth: '100%' }}>{user.email}</Label>
        </>
      )}
    </StyledBlueBox>
    <Paragraph message={messages.nextStepDirectionContinue} />
  </>
)
