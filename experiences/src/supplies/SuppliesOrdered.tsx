import { messages } from '@zelto/translations/messages'
import { SuccessScreen } from './SuccessScreen'

/** Replaces the form once the supplies are ordered. */
export const SuppliesOrdered = ({ onClose }: { onClose: () => void }) => (
  <SuccessScreen
    title={messages['requestSuppliesForm.successText.heading']}
    description={messages['requestSuppliesForm.successText.shippingDetails']}
    onClose={onClose}
  />
)
