import { messages } from '@zelto/translations/messages'
import { SuccessScreen } from './SuccessScreen'

/** Takes the place of the form once supplies are ordered. */
export const SuppliesOrdered = ({ onClose }: { onClose: () => void }) => (
  <SuccessScreen
    title={messages['requestSuppliesForm.successText.heading']}
    description={messages['requestSuppliesForm.successText.shippingDetails']}
    onClose={onClose}
  />
)
