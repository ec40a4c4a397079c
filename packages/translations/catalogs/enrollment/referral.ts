/*
 * Passes two object literals to catalog: one for the form a referrer fills in and its thank-you
 * page, one for the FAQ and opt-out page on sharing health data. Each entry is a text id with a
 * pair, English first and Spanish second, so position alone tells the languages apart and swapping
 * the two would show the wrong one. Template literals put SUPPORT_EMAIL into the strings once,
 * when the module is evaluated, so both languages of an entry carry the same value.
 * {goToReferralLink} has no dollar sign and sits in plain quotes, so it stays in the text as a
 * placeholder. Neither catalog reads the other.
 */
import { catalog } from '../../catalog'
import { SUPPORT_EMAIL } from '../../names'

// Clinicians refer an applicant; applicants decide about the exchange of health information.

export const referral = catalog({
  referralApplicationTitle: ['Referral Application', 'Solicitud de referido'], // form heading
  referralApplicationSubheader: ['Applicant Information', 'Información del solicitante'], // form subheading
  referralDescription: [
    'Please give us some basic contact, health, and insurance information about the applicant you are referring. Once you submit this form, the applicant will receive an email asking them to schedule a phone call with a Zelto Enrollment Advisor, who will help with the next steps of the application.',
    'Denos algunos datos básicos de contacto, de salud y del seguro del solicitante que usted refiere. Cuando envíe este formulario, el solicitante recibirá un correo electrónico en el que se le pide que programe una llamada telefónica con un asesor de inscripción de Zelto, quien ayudará con los próximos pasos de la solicitud.',
  ], // page description
  ifReferralQuestions: [
    `If you have questions or need assistance, email ${SUPPORT_EMAIL}.`,
    `Si tiene preguntas o necesita ayuda, escriba a ${SUPPORT_EMAIL}.`,
  ],
  englishReferral: [
    'Can the applicant communicate with Zelto in English?',
    '¿Puede el solicitante comunicarse con Zelto en inglés?',
  ],
  haveSmartphoneReferral: [
    'Does the applicant have a smartphone with internet access?',
    '¿Tiene el solicitante un teléfono inteligente con acceso a internet?',
  ],
  whichDiagnosesReferral: [
    'Which of the following has the applicant been diagnosed with?',
    '¿Cuál de los siguientes diagnósticos ha recibido el solicitante?',
  ], // question with options
  referralCurrentDialysis: [
    'Does the applicant currently undergo dialysis?',
    '¿Recibe diálisis actualmente el solicitante?',
  ],
  referralPregnancyQuestion: [
    'Is the applicant currently pregnant?',
    '¿Está embarazada actualmente la solicitante?',
  ],
  takingMedsReferral: [
    'Has the applicant taken any diabetes medications besides metformin?',
    '¿Ha usado el solicitante algún medicamento para la diabetes aparte de la metformina?',
  ],
  referralInsulinQuestion: [
    'Has the applicant ever been prescribed insulin?',
    '¿Alguna vez le han recetado insulina al solicitante?',
  ], // question with the four answers below
  referralTakingInsulin: ['Yes, they are currently taking insulin.', 'Sí, actualmente usa insulina.'], // answer to referralInsulinQuestion
  referralPastInsulin: [
    "Yes, but in the past. They don't currently take insulin.",
    'Sí, pero en el pasado. Actualmente no usa insulina.',
  ],
  theyNeverInsulin: ["They've never taken insulin.", 'Nunca ha usado insulina.'],
  referralUnsureInsulin: ["They're not sure.", 'No lo sabe con certeza.'],
  referralStartInsulin: [
    'In what year did the applicant start taking insulin?',
    '¿En qué año comenzó a usar insulina el solicitante?',
  ],
  referralEndInsulin: [
    'In what year did the applicant stop taking insulin?',
    '¿En qué año dejó de usar insulina el solicitante?',
  ],
  thankYouReferrer: ['Thank you for your referral application.', 'Gracias por su solicitud de referido.'], // thank-you page heading
  thankYouMission: [
    "Thank you so much for supporting Zelto's important mission by referring an applicant for our treatment.",
    'Muchas gracias por apoyar la importante misión de Zelto al referir a un solicitante para nuestro tratamiento.',
  ], // thank-you page
  ourTeamWillReview: [
    'Our staff will review the information and contact the applicant directly, through the contact information you provided, with the next steps. These usually are an informational call with an Enrollment Advisor, a video visit with a Zelto provider, and some basic lab work that verifies the applicant’s current condition so that they can be approved for our treatment safely.',
    'Nuestro personal revisará la información y se comunicará directamente con el solicitante, con los datos de contacto que usted nos dio, para indicarle los próximos pasos. Por lo general, son una llamada informativa con un asesor de inscripción, una visita por video con un proveedor de atención médica de Zelto y algunos análisis de laboratorio básicos. Los análisis verifican el estado de salud actual del solicitante para que se pueda aprobar de forma segura su participación en nuestro tratamiento.',
  ], // thank-you page
  haveMoreReferrals: ['Have additional referrals?', '¿Quiere referir a alguien más?'], // thank-you page (callout title)
  beginAnotherReferral: [
    'Begin another referral application here.',
    'Comience aquí otra solicitud de referido.',
  ], // thank-you page (text of the link inside goToReferralLink)
  againThanksForSupport: ['', ''], // empty in English and in Spanish
  goToReferralLink: ['{goToReferralLink}', ''], // thank-you page (callout description)
  insulinPumpPatchReferralQuestion: [
    'Is the applicant currently on an insulin pump or patch?',
    '¿Usa actualmente el solicitante una bomba o un parche de insulina?',
  ],
})

/**
 * The texts describe participation as the default: HIENoActionBody asks for no action and
 * HIEOptOutWarning says closing the window keeps the reader in, so a change to that default
 * touches both. HIEOptOutBody relies on the page layout, with the checkbox below it and a button
 * whose label matches the quoted "Submit" or “Enviar”. The tags a1 and a2 are plain characters
 * inside the strings and carry no link target, so whatever renders them has to supply it. Keep the
 * tag names identical in both languages: if one side had a1 and the other a2, a handler registered
 * by name would match only one of them.
 */
export const roviviInformationExchange = catalog({
  HIEMainHeader: [
    'Rovivi Information Exchange FAQ',
    'Preguntas frecuentes sobre el intercambio de información de salud',
  ], // page heading
  HIEOverviewHeader: [
    'What is a Rovivi Information Exchange (HIE)?',
    '¿Qué es un intercambio de información de salud (HIE)?',
  ], // FAQ question
  HIEOverviewBody: [
    'A Rovivi Information Exchange (HIE) shares your health information among participating doctors’ offices, hospitals, labs, radiology centers, and other health care providers through secure, electronic means. This way, each participating caregiver has the most recent information from the others.',
    'Un intercambio de información de salud (HIE, por sus siglas en inglés) comparte su información de salud, por medios electrónicos seguros, entre los consultorios médicos, hospitales, laboratorios, centros de radiología y otros proveedores de atención médica que participan. Así, cada profesional que participa tiene la información más reciente que los demás tienen sobre usted.',
  ], // FAQ answer
  HIEParticipationHeader: [
    'What can participating in Rovivi Information Exchange HIE do for me?',
    '¿En qué me ayuda participar en el intercambio de información de salud (HIE)?',
  ], // FAQ question
  HIEParticipationBody: [
    'When you let Zelto access your data from an HIE, we get a more complete picture of your health and can make better-informed treatment decisions. The goal is coordinated care that is delivered more efficiently. Participating providers have your information available where and when they need it.',
    'Cuando usted permite que Zelto acceda a sus datos por medio de un HIE, tenemos una visión más completa de su salud y podemos tomar decisiones mejor informadas sobre su tratamiento. El objetivo es una atención coordinada y más eficiente. Los proveedores de atención médica que participan tienen disponible la información de usted donde y cuando la necesitan.',
  ], // FAQ answer
  HIENoActionHeader: ['What action is needed from me?', '¿Qué tengo que hacer?'], // FAQ question
  HIENoActionBody: [
    'No further action is needed from you if you’d like us to check your past lab values through our Rovivi Information Exchange.',
    'No tiene que hacer nada más si desea que revisemos sus resultados de laboratorio anteriores por medio de nuestro intercambio de información de salud.',
  ], // FAQ answer
  HIEOptOutHeader: [
    'I don’t want to participate. How can I opt out?',
    'No quiero participar. ¿Cómo puedo dejar de participar?',
  ], // FAQ question
  HIEOptOutBody: [
    'To opt out of Zelto sharing your information into the HIE, check the box below and press "Submit". It takes up to two business days to process your request.',
    'Si usted no quiere que Zelto comparta su información en el HIE, marque la casilla de abajo y presione “Enviar”. Este trámite tarda hasta dos días hábiles.',
  ], // FAQ answer
  HIEOptOutCheckbox: ['I would like to opt out.', 'No quiero participar en el HIE.'], // checkbox label
  HIEOptOutWarning: [
    'Opting out of HIE could mean unnecessary delays in enrollments. If you would like to stay opted in, you can simply close this window.',
    'Si deja de participar en el HIE, podría haber demoras innecesarias en la inscripción. Si desea seguir participando, simplemente puede cerrar esta ventana.',
  ], // callout
  HIEOptOutConfirmHeader: [
    'HIE Opt Out Confirmation',
    'Confirmación de su solicitud de no participar en el HIE',
  ], // confirmation heading
  HIEOptOutConfirmBodyInterpolate: [
    `We’ve received your request to opt out of sharing your information into the Rovivi Information Exchange. If you would like to opt back in, you can reach out to <a1>${SUPPORT_EMAIL}</a1>.`,
    `Recibimos su solicitud de no compartir su información en el intercambio de información de salud. Si desea volver a participar, puede escribir a <a1>${SUPPORT_EMAIL}</a1>.`,
  ], // confirmation
  HIEOptOutConfirmBodyLinkInterpolate: [
    '<a2>Click here</a2> to log in and continue your enrollment.',
    '<a2>Haga clic aquí</a2> para iniciar sesión y continuar con su inscripción.',
  ], // confirmation
})
