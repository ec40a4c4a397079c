/*
 * Holds the English and Spanish wording for the insurance step of enrollment: asking for plan
 * details, waiting for verification, confirming suggested corrections, and consenting to have
 * benefits paid to Zelto. Each entry is a pair with English at index 0 and Spanish at index 1, and
 * the exported catalog is built once, when the module loads. Two long legal statements are kept as
 * constants above it, so entries that show them alone and entries that wrap them in a label and
 * style tags carry identical wording. Names in braces and style tags stay in the strings as plain
 * text; nothing here fills or renders them.
 */
import { catalog } from '../../catalog'

// The insurance of an applicant, and consents to bill it.

// Legal statements that several texts hold word for word.
const COORDINATION = [
  'This authorization lets Zelto work with your health insurance to cover your treatment. If your plan covers Zelto, you pay nothing. There will be no charges unless you are accepted and then agree to enroll. It is free to apply.',
  'Esta autorización le permite a Zelto trabajar con su seguro de salud para que cubra su tratamiento. Si su plan cubre Zelto, usted no paga nada. No habrá ningún cargo a menos que se acepte su solicitud y usted luego acepte inscribirse. Enviar la solicitud es gratis.',
] as const
/**
 * Editing this pair changes three entries at once: directPaymentAuth uses it whole, while
 * assignBenefitConsentDisclaimer and assignmentOfBenefitConsentParagraph insert one language each,
 * index 0 into their English text and index 1 into their Spanish. Swapping the two strings would
 * therefore put Spanish legal text under the English “Authorization” label. The `as const` keeps
 * the type a readonly pair of exact strings rather than a string array of unknown length. It must
 * stay above the catalog, because the template literals there read it while the module loads, and
 * a const read before its declaration throws a ReferenceError.
 */
const AUTHORIZATION = [
  'I authorize and direct payment to Zelto Medical P.C. (“Zelto”), of any insurance benefits otherwise payable to or on my behalf for Zelto services, at a rate not to exceed Zelto’s actual charges. I understand that I am financially responsible for charges not paid by my insurance pursuant to this agreement. I also agree to pay all copayments, coinsurance, and deductibles at the time services are provided. I further agree that any credit balance resulting from payment of insurance or other sources may be applied to any other account owed to Zelto by me.',
  'Autorizo y ordeno que se pague a Zelto Medical P.C. (“Zelto”) todo beneficio del seguro que de otro modo se me pagaría a mí, o se pagaría en mi nombre, por los servicios de Zelto, a una tarifa que no exceda los cargos reales de Zelto. Entiendo que soy responsable económicamente de los cargos que mi seguro no pague conforme a este acuerdo. También acepto pagar todos los copagos, el coseguro y los deducibles en el momento en que se presten los servicios. Acepto además que cualquier saldo a favor que resulte del pago del seguro o de otras fuentes pueda aplicarse a cualquier otra cuenta que yo le deba a Zelto.',
] as const

/**
 * Several messages exist in two forms that differ in markup or placeholder names, so a wording
 * change has to be made in both: ifNotCovered uses <b> where ifNotCoveredBold uses <styleB>, and
 * zeltoIsOffered takes {deployment} where zeltoIsOfferedDF takes {v1}. Placeholders must be
 * spelled alike in both languages, since they are names to fill in, not words to translate. In
 * formattedInsuranceInfoCallout the numbers follow the field order of formattedInsuranceInfo: {v1}
 * is the first name, {v3} the date of birth, {v7} the member ID. The Spanish date label promises
 * month/day/year, so a date supplied in another order would mislead the reader.
 */
export const eligibility = catalog({
  letsCheckInsurance: ["Great. Let's check your insurance.", 'Muy bien. Revisemos su seguro.'], // heading of the suggested-corrections step
  insuranceProviderInput: ['Insurance Provider', 'Aseguradora'], // label of the plan (insurance carrier) field
  memberId: ['Member ID', 'Número de miembro (“Member ID” en su tarjeta del seguro)'],
  groupId: ['Group ID', 'Número de grupo'],
  assignBenefitConsent: ['Assignment of Benefit Consent', 'Permiso para que su seguro le pague a Zelto'], // heading of the consent section, in large body text
  assignBenefitConsentDisclaimer: [
    `\n<styleB>Authorization:</styleB> <styleCallout>${AUTHORIZATION[0]}</styleCallout>`,
    `\n<styleB>Autorización:</styleB> <styleCallout>${AUTHORIZATION[1]}</styleCallout>`,
  ],
  coordPayment: ['Coordinating your payment:', 'Coordinación de su pago:'],
  workWithHIC: COORDINATION,
  // In Spanish: also ending with a blank.
  auth: ['Authorization: ', 'Autorización: '],
  directPaymentAuth: AUTHORIZATION,
  readAndAcknowledgeAOB: [
    'I have read and agree to the Assignment of Benefit Consent.',
    'He leído y acepto el permiso para que mi seguro le pague a Zelto.',
  ],
  readAndAcknowledgeAOBBold: [
    'I have read and agree to the <styleB>Assignment of Benefit Consent</styleB>.',
    'He leído y acepto el <styleB>permiso para que mi seguro le pague a Zelto</styleB>.',
  ],
  goodNewsCovered: ["Good news! You're covered.", '¡Buenas noticias! Tiene cobertura.'], // heading of the covered outcome
  goodNews: ['Good news!', '¡Buenas noticias!'], // heading of the insurance entry
  zeltoIsOffered: [
    '{deployment} is offering Zelto to all qualified individuals. Please enter your primary insurance information below so that Zelto can confirm whether you are eligible for this exciting benefit.',
    '{deployment} ofrece Zelto a todas las personas que califican. Ingrese abajo la información de su seguro principal para que Zelto pueda confirmar si usted es elegible para este magnífico beneficio.',
  ], // text under the heading
  zeltoIsOfferedDF: [
    '{v1} is offering Zelto to all qualified individuals. Please enter your primary insurance information below so that Zelto can confirm whether you are eligible for this exciting benefit.',
    '{v1} ofrece Zelto a todas las personas que califican. Ingrese abajo la información de su seguro principal para que Zelto pueda confirmar si usted es elegible para este magnífico beneficio.',
  ],
  noCostToApplyEnterprise: [
    'Note: If you are not eligible, or your plan requires a copay, you will be asked to opt in before you are enrolled. <b>There is no cost to apply!</b>',
    '',
  ], // note below the insurance fields
  noCostToApplyBold: [
    'Note: If you are not eligible, or your plan requires a copay, you will be asked to opt in before you are enrolled. <styleB>There is no cost to apply!</styleB>',
    '',
  ],
  letsSeeIfCovered: ['Let’s see if you’re covered.', 'Veamos si tiene cobertura.'], // heading of the insurance entry
  whenYouSubmitInfo: [
    'When you submit your insurance information, Zelto will work with your insurance provider to verify whether it covers Zelto services, potentially reducing your out-of-pocket cost. We cannot guarantee any reduction to the price at this time, but we encourage you to enter your information now in case you are covered.',
    'Cuando envíe la información de su seguro, Zelto trabajará con su aseguradora para verificar si cubre los servicios de Zelto, lo que podría reducir lo que usted paga de su bolsillo. No podemos garantizar ninguna reducción del precio en este momento, pero le recomendamos que ingrese su información ahora por si tiene cobertura.',
  ], // text under the heading
  ifNotCovered: [
    'Note: If you are not covered, you will have the opportunity to agree to enroll before any charges are incurred. <b>You will never be charged without an additional consent, and there is no cost to apply!</b>',
    'Nota: Si no tiene cobertura, tendrá la oportunidad de aceptar inscribirse antes de que se genere cualquier cargo. <b>¡Nunca se le cobrará sin un consentimiento adicional, y enviar la solicitud no tiene ningún costo!</b>',
  ], // note under the text
  ifNotCoveredBold: [
    'Note: If you are not covered, you will have the opportunity to agree to enroll before any charges are incurred. <styleB>You will never be charged without an additional consent, and there is no cost to apply!</styleB>',
    'Nota: Si no tiene cobertura, tendrá la oportunidad de aceptar inscribirse antes de que se genere cualquier cargo. <styleB>¡Nunca se le cobrará sin un consentimiento adicional, y enviar la solicitud no tiene ningún costo!</styleB>',
  ],
  eligibilityVerifiedEnrollment: [
    'Your eligibility for Zelto has been verified. Continue with your enrollment.',
    'Ya verificamos que usted es elegible para Zelto. Continúe con su inscripción.',
  ],
  insuranceInfoVerification: [
    'Insurance Information Verification',
    'Verificación de la información del seguro',
  ],
  correctEligibilityInformation: [
    'Our verification encountered some data that doesn’t match what you originally submitted. Please review the corrected fields and confirm the new information below. Suggested edits appear in <styleR>red</styleR>.',
    'Nuestra verificación encontró algunos datos que no coinciden con los que usted envió originalmente. Revise los datos corregidos y confirme abajo la información nueva. Los cambios sugeridos aparecen en <styleR>rojo</styleR>.',
  ], // text of the suggested-corrections step
  originalInfo: ['Original information:', 'Información original:'], // label of the option that keeps the submitted data
  suggestedInfo: ['Suggested information:', 'Información sugerida:'], // label of the option that takes the suggested data
  verifyingCoverage: ['Verifying Coverage...', 'Verificando la cobertura...'], // heading while the eligibility response is awaited
  checkingEligibility: [
    'Thank you. We are now checking your eligibility for Zelto. This could take up to 30 seconds. Please do not close or refresh this page.',
    'Gracias. Ahora estamos verificando si usted es elegible para Zelto. Esto podría tardar hasta 30 segundos. No cierre esta página ni la vuelva a cargar.',
  ], // text under verifyingCoverage
  somethingNotRight: ["Something's not right...", 'Algo no está bien...'],
  troubleShootingCoverage: [
    'Please review this information below and edit anything that might be incorrect.',
    'Revise la información de abajo y corrija lo que pueda estar incorrecto.',
  ], // text of the troubleshooting step
  insuranceFormHeader: ['Your Insurance Information', 'Información de su seguro'], // heading of the re-entry step
  letsCheckYourInsurance: ['Great. Let’s check your insurance.', 'Muy bien. Revisemos su seguro.'],
  insuranceFormHeaderBold: [
    '<styleB>Your Insurance Information:</styleB>',
    '<styleB>Información de su seguro:</styleB>',
  ],
  primaryInsuranceEntry: [
    'Please enter your primary insurance information here.',
    'Ingrese aquí la información de su seguro principal.',
  ], // text of the re-entry step
  primaryInsuranceEntryBelow: [
    'Please enter your primary insurance information below.',
    'Ingrese abajo la información de su seguro principal.',
  ],
  thanksForSubmittingNoName: ['Thanks for submitting your information', 'Gracias por enviar su información'], // heading of the time-out outcome
  workingOnVerifying: [
    "We're working on verifying your coverage. We'll be in touch with any next steps or requests for additional information.",
    'Estamos verificando su cobertura. Nos comunicaremos con usted para indicarle los próximos pasos o si necesitamos más información.',
  ],
  formattedInsuranceInfo: [
    'First Name: {firstName}\nLast Name: {lastName}\nDate of Birth: {dateOfBirth}\nGender: {gender}\nInsurance Plan: {insuranceCarrier}\nGroup ID: {groupId}\nMember ID: {memberId}',
    'Nombre: {firstName}\nApellido: {lastName}\nFecha de nacimiento (mes/día/año): {dateOfBirth}\nGénero: {gender}\nPlan de seguro: {insuranceCarrier}\nNúmero de grupo: {groupId}\nNúmero de miembro: {memberId}',
  ], // description under each option label
  formattedInsuranceInfoCallout: [
    '<styleCallout><styleB>First Name:</styleB> {v1}\n<styleB>Last Name:</styleB> {v2}\n<styleB>Date of Birth:</styleB> {v3}\n<styleB>Gender:</styleB> {v4}\n<styleB>Insurance Plan:</styleB> {v5}\n<styleB>Group ID:</styleB> {v6}\n<styleB>Member ID:</styleB> {v7}</styleCallout>',
    '<styleCallout><styleB>Nombre:</styleB> {v1}\n<styleB>Apellido:</styleB> {v2}\n<styleB>Fecha de nacimiento (mes/día/año):</styleB> {v3}\n<styleB>Género:</styleB> {v4}\n<styleB>Plan de seguro:</styleB> {v5}\n<styleB>Número de grupo:</styleB> {v6}\n<styleB>Número de miembro:</styleB> {v7}</styleCallout>',
  ],
  // In Spanish without the callout.
  assignmentOfBenefitConsentParragraph: [
    `<styleCallout><styleB>Coordinating your payment</styleB>: ${COORDINATION[0]}\n\n<styleB>Authorization</styleB>: ${AUTHORIZATION[0]}</styleCallout>`,
    `<styleB>Coordinación de su pago</styleB>: ${COORDINATION[1]}\n\n<styleB>Autorización</styleB>: ${AUTHORIZATION[1]}`,
  ],
  browseFiles: ['Browse Files', 'Buscar archivos'], // the button that opens the file chooser
  congratulationsEligibiltyVerified: [
    'Congratulations, your eligibilty for Zelto has been verified. Please continue with the remaining steps of your enrollment.',
    'Felicidades, ya verificamos que usted es elegible para Zelto. Continúe con los pasos que faltan de su inscripción.',
  ],
  continueNextStepsEnrollment: [
    'Please continue with the remaining steps of your enrollment.',
    'Continúe con los pasos que faltan de su inscripción.',
  ],
  // In Spanish: without the <styleB> tag (the closing sentence is plain).
  ifNotCoveredReferral: [
    'Note: If the applicant is not eligible, or their plan requires a copay, they will be asked to opt in before they are enrolled. <styleB>There is no cost to apply!</styleB>',
    'Nota: Si el solicitante no es elegible, o si el plan del solicitante requiere un copago, se le pedirá a esa persona que acepte participar antes de inscribirla. ¡Enviar la solicitud no tiene ningún costo!',
  ],
  zeltoIsOfferedReferral: [
    "Please enter the applicant's primary insurance information below to confirm whether they are eligible to receive Zelto as a benefit",
    'Ingrese abajo la información del seguro principal del solicitante para confirmar si es elegible para recibir Zelto como beneficio',
  ],
  initialInsuranceHeader: ['Insurance Information', 'Información del seguro'], // heading of the card scanner’s first screen
})
