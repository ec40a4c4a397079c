import { messages } from '@zelto/translations/messages'
import { SuccessScreen } from '../supplies/SuccessScreen'

export interface StarterKitOrderedProps {
  onSuccessClose: () => void
  /** Opens the help centre's articles about the starter kit. */
  openLearnButtonLink: () => void
}

/** Replaces the form once the starter kit is ordered. */
export const StarterKitOrdered = ({ onSuccessClose, openLearnButtonLink }: StarterKitOrderedProps) => (
  <SuccessScreen
    title={messages['starterKitForm.successText.heading']}
    description={messages['starterKitForm.successText.shippingDetails']}
    secondaryActionText={messages['starterKitForm.successText.learnButton']}
    onSecondaryAction={openLearnButtonLink}
    onClose={onSuccessClose}
  />
)
