export interface CreditCard {
  /** "Visa", "AmericanExpress", "Discover" or "MasterCard", among others. */
  creditCardType?: string
  creditCardHolderName?: string
  /** The card number, of which only the last digits are visible. */
  creditCardMaskNumber?: string
}

/** A person's payment record, with what the billing service, Zuora, needs for its form. */
export interface PaymentInfo {
  /** Proves to the billing service that the form is for this person. */
  zuoraRsaSignature?: { tenantId: string; key: string; token: string; signature: string }
  zuoraHostedPageId?: string
  zuoraHostedPageUri?: string
  creditCard?: CreditCard | null
}

/** Whether there is a card, with a number and a name to show. */
export const isSavedCard = (card: CreditCard | null | undefined): card is CreditCard =>
  typeof card?.creditCardMaskNumber === 'string' && typeof card.creditCardHolderName === 'string'
