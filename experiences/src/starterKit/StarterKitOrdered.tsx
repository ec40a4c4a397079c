import { messages } from '@zelto/translations/messages'
import { SuccessScreen } from '../supplies/SuccessScreen'

export interface StarterKitOrderedProps {
  onSuccessClose: () => void
  openLearnButtonLink: () => void
}

export const StarterKitOrdered = ({ onSuccessClose, openLearnButtonLink }: StarterKitOrderedProps) => (
  <SuccessScreen
    title={messages['starterKitForm.successText.heading']}
    description={messages['starterKitForm.successText.shippingDetails']}
    secondaryActionText={messages['starterKitForm.successText.learnButton']}
    onSecondaryAction={openLearnButtonLink}
    onClose={onSuccessClose}
  />
)
