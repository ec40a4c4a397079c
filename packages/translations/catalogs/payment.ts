/*
 * Holds the English and Spanish wording a patient agrees to when paying for the subscription. The
 * texts fall into three groups: the consent and card entry texts, a numbered list of subscription
 * terms, and the detailed payment terms. The same promises on price, schedule, failed cards,
 * refunds and cancelling recur across these groups as separate strings, with nothing linking them.
 * A change to one rule therefore has to be made by hand in each group that states it, and in both
 * languages.
 */
import { catalog } from '../catalog'

/**
 * Term 1 reappears in `monthlySubscriptionAutomated`, 2 and 3 in `electronicPaymentRequired`, 4
 * and 5 in `zeltoPaymentSchedule`, 6 in `paymentFailure`, 8 in `zeltoRefundPolicy`; 7 has no
 * detailed twin. Numbers are typed into the strings, so inserting a term means renumbering both
 * languages. Example: first charged on the 10th, a patient is next charged on the 10th of the
 * following month; if that fails, release starts when nothing is paid by the 24th. Tags <t>, <p>
 * and <l> must match across languages. `clickAddCard` quotes the `addCard` label and
 * `bySubmitting` quotes `paymentTermsHeader`, so rename them together.
 */
export const payment = catalog({
  paymentInfo: ['Payment Information', 'Información de pago'],
  agreeToBeCharged: [
    'I agree to be charged the amount communicated to me by email, on my subscription start date and on the same day of every month after that, and to the following:',
    'Acepto que se me cobre el monto que se me comunicó por correo electrónico, en la fecha de inicio de mi suscripción y el mismo día de cada mes siguiente, y acepto lo siguiente:',
  ],
  agreeTerms: [
    'I agree to Zelto’s subscription <t>Terms of Use</t> and <p>Privacy Policy</p>.',
    'Acepto los <t>Términos de uso</t> de la suscripción de Zelto y la <p>Política de Privacidad</p>.',
  ],
  authorizeZelto: [
    'I authorize Zelto to continue my subscription automatically and to charge the monthly fee until I cancel.',
    'Autorizo a Zelto a continuar mi suscripción automáticamente y a cobrarme la cuota mensual hasta que yo pida terminar la suscripción.',
  ],
  noRefundsForPartialMonths: [
    'There are no refunds or credits for partial months.',
    'No hay reembolsos ni créditos por meses incompletos.',
  ],
  toCancel: [
    'To cancel, contact us at {supportEmailLink}. The cancellation applies to the next payment scheduled after we receive your notice.',
    'Para terminar la suscripción, escriba a {supportEmailLink}. El cambio se aplica al próximo pago programado después de que recibamos su aviso.',
  ],
  bySubmitting: [
    'By submitting your payment information, you authorize Zelto to keep your card on file and to charge it automatically, as described above, until you cancel by contacting {supportEmailLink}. Read the <l>Detailed Payment Terms</l> for more information.',
    'Al enviar su información de pago, usted autoriza a Zelto a guardar su tarjeta y a hacer los cobros automáticamente, como se describe arriba, hasta que usted escriba a {supportEmailLink} para terminar la suscripción. Para obtener más información, lea los <l>Términos de pago detallados</l>.',
  ],
  yourSavedCard: ['Your Saved Card', 'Su tarjeta guardada'],
  noCcInfo: ['No Credit Card Information Found', 'No se encontró información de una tarjeta de crédito'],
  clickAddCard: [
    'Click "Add Card" to add a payment method to enroll in your Zelto Rovivi treatment subscription',
    'Haga clic en “Agregar tarjeta” para agregar un método de pago e inscribirse en su suscripción al tratamiento de Zelto Rovivi',
  ],
  addCard: ['Add Card', 'Agregar tarjeta'],

  subscriptionTerms: ['Subscription Terms of Use', 'Términos de uso de la suscripción'],
  term1: [
    '1. Access to Zelto is covered by a monthly subscription, so you must enroll in our automated payment system.',
    '1. El acceso a Zelto se paga con una suscripción mensual, por lo que debe inscribirse en nuestro sistema de pagos automáticos.',
  ],
  term2: [
    '2. You must submit your payment information via credit or debit card to get access to the treatment.',
    '2. Para tener acceso al tratamiento, debe proporcionar los datos de pago de una tarjeta de crédito o débito.',
  ],
  term3: [
    '3. This card is required to be kept on file and billed automatically.',
    '3. Esta tarjeta debe quedar registrada y los cobros se harán automáticamente.',
  ],
  term4: [
    "4. Your first payment (the initiation fee plus the first month's fee) will not be charged until the day you are approved to start treatment.",
    '4. Su primer pago (la cuota de inicio más la cuota del primer mes) no se cobrará hasta el día en que se apruebe que usted comience el tratamiento.',
  ],
  term5: [
    '5. Each additional month of payment will be charged 1 month after the first payment date (“your payment date”).',
    '5. Cada mes adicional se cobrará 1 mes después de la fecha del primer pago (“su fecha de pago”).',
  ],
  term6: [
    '6. If the card on file fails or is declined, Zelto will reach out to you within 3 business days. If payment is not received within 2 weeks of your payment date, Zelto will start the process to release you from treatment and you will lose access to the app.',
    '6. Si la tarjeta registrada falla o es rechazada, Zelto se comunicará con usted en un plazo de 3 días hábiles. Si no recibimos el pago en las 2 semanas siguientes a su fecha de pago, Zelto comenzará el proceso para darle de baja del tratamiento y usted perderá el acceso a la aplicación.',
  ],
  term7: [
    '7. If you discontinue treatment, you will keep your access until the end of the last month already billed.',
    '7. Si suspende el tratamiento, conservará su acceso hasta el final del último mes que ya se le haya cobrado.',
  ],
  term8: ['8. Zelto does not offer refunds.', '8. Zelto no ofrece reembolsos.'],

  paymentTermsHeader: ['Detailed Payment Terms', 'Términos de pago detallados'],
  monthlySubscriptionAutomated: [
    'Subscription: Access to Zelto is covered by a monthly subscription, so you must enroll in our automated payment system.',
    'Suscripción: El acceso a Zelto se paga con una suscripción mensual, por lo que debe inscribirse en nuestro sistema de pagos automáticos.',
  ],
  zeltoRefundPolicy: [
    'No Refunds: Zelto does not offer refunds.',
    'Sin reembolsos: Zelto no ofrece reembolsos.',
  ],
  electronicPaymentRequired: [
    'Electronic Payment: You must submit your payment information via credit or debit card to get access to the treatment. The card is kept on file and billed automatically.',
    'Pago electrónico: Para tener acceso al tratamiento, debe proporcionar los datos de pago de una tarjeta de crédito o débito. La tarjeta queda registrada y los cobros se hacen automáticamente.',
  ],
  zeltoPaymentSchedule: [
    "Payment Start Date: Your first payment (the initiation fee plus the first month's fee) will not be charged until the day you are approved to start treatment. Each additional month will be charged 1 month after the first payment date (“your payment date”).",
    'Fecha de inicio de los pagos: Su primer pago (la cuota de inicio más la cuota del primer mes) no se cobrará hasta el día en que se apruebe que usted comience el tratamiento. Cada mes adicional se cobrará 1 mes después de la fecha del primer pago (“su fecha de pago”).',
  ],
  paymentFailure: [
    'Payment Failure: If the card on file fails or is declined, Zelto will reach out to you within 3 business days. If payment is not received within 2 weeks of your payment date, Zelto will start the process to release you from treatment and you will lose access to the app.',
    'Falta de pago: Si la tarjeta registrada falla o es rechazada, Zelto se comunicará con usted en un plazo de 3 días hábiles. Si no recibimos el pago en las 2 semanas siguientes a su fecha de pago, Zelto comenzará el proceso para darle de baja del tratamiento y usted perderá el acceso a la aplicación.',
  ],
  howToCancel: [
    'Cancellation: Your payments stop when you are no longer a patient, or whenever you decide to stop them. To stop them, contact us at {supportEmailLink}. The stop applies to the next payment scheduled after we receive your notice or after you are no longer a patient.',
    'Terminar la suscripción: Sus pagos terminan cuando usted deja de ser paciente, o antes si usted lo pide. Para terminar la suscripción, escriba a {supportEmailLink}. El cambio se aplica al próximo pago programado después de que recibamos su aviso o de que usted deje de ser paciente.',
  ],
  restartingZelto: [
    'Restarting: If you discontinue treatment and restart it later, you will pay the standard price that applies at that time.',
    'Reanudación: Si suspende el tratamiento y lo reanuda más adelante, pagará el precio estándar vigente en ese momento.',
  ],
})
