import { Label } from '@zelto/components/text/textFamily'
import { PhoneEmailIcon } from '@zelto/icons/handDrawn/insurance'
import { messages } from '@zelto/translations/enrollment'
import { InsuranceHeading2, InsuranceHeading3 } from './deviceStyles'
import { Paragraph } from './Paragraph'
import { StyledBlueBox } from './StyledBlueBox'

interface Props {
  user?: { email: string }
  /** The person has skipped the insurance. */
  useNonSubmitMessage?: boolean
}

export const Confirmation = ({ user, useNonSubmitMessage = false }: Props) => (
  <>
    <InsuranceHeading2
      message={useNonSubmitMessage ? messages.confirmationHeaderHH : messages.confirmationHeader}
    />
    <Paragraph message={useNonSubmitMessage ? messages.nonSubmitMessage : messages.nextStepDialogue} />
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
