import { CheckboxField } from '@zelto/components/choices/choiceFields'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/enrollment'
import { Box } from '../parts/Box'
import { Paragraph, Strong } from '../parts/Paragraph'

/** Asks for the consent that the insurance may pay the programme. */
export const Consent = () => (
  <>
    <Paragraph size="large" message={messages.assignBenefitConsent} />
    <Box isGray>
      <Paragraph size="regular" message={messages.directPaymentAuth}>
        <Strong>{useMessageText(messages.auth)}</Strong>
      </Paragraph>
    </Box>
    <CheckboxField
      name="aobAccepted"
      labelMessage={messages.readAndAcknowledgeAOB}
      testID="lead-capture-agreeTerms-checkbox"
    />
  </>
)
