import { HelperText } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/enrollment'
import { InsuranceHeading2 } from './deviceStyles'
import { Paragraph } from './Paragraph'

/** The last screen within the health history, which the person continues at once. Elsewhere `Confirmation` is shown. */
export const NonEmailConfirmation = () => (
  <>
    <InsuranceHeading2 message={messages.nonEmailConfirmationHeader} />
    <Paragraph message={messages.nonEmailConfirmationBody} />
    <Paragraph message={messages.nonEmailConfirmationBodytwo} />
    <HelperText message={messages.nonEmailConfirmationSubBody} />
  </>
)
