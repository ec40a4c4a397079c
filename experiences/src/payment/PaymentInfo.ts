export interface CreditCard {
  /** "Visa", "AmericanExpress", "Discover" or "MasterCard", among others. */
  creditCardType?: string
  creditCardHolderName?: string
  /** The number with all but its end hidden. */
  creditCardMaskNumber?: string
}

/** What is known of a person's payments. */
export interface PaymentInfo {
  /** Lets the billing service draw its form for this person. */
  zuoraRsaSignature?: { tenantId: string; key: string; token: string; signature: string }
  zuoraHostedPageId?: string
  zuoraHostedPageUri?: string
  creditCard?: CreditCard | null
}

/** Whether enough is known of a card to show it. */
export const isSavedCard = (card: CreditCard | null | undefined): card is CreditCard =>
  typeof card?.creditCardMaskNumber === 'string' && typeof card.creditCardHolderName === 'string'
