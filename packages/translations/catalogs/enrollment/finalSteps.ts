import { catalog, textsOf } from '../../catalog'
import { LIVE_CALL_PHONE } from '../../names'

// From the dashboard to the first day as a patient.

export const finalSteps = catalog({
  roviviHistoryCompleteDetails: ['Great job! Our medical team will review your information soon.', ''], // health-history callout
  roviviHistoryComplete: ['Your Rovivi Information is complete', ''],
  eligibilityResponseIneligibleDetails: ["We'll be in touch with next steps as soon as possible.", ''], // eligibility callout, outcome other than eligible
  eligibilityResponseIneligible: ['We’re looking into your coverage', ''], // eligibility callout title (warning), outcome other than eligible
  eligibilityReponseEligibleDetails: ['Congratulations, your eligibility for Zelto has been verified.', ''], // eligibility callout, outcome eligible
  eligibilityReponseEligible: ['You’re covered!', ''], // eligibility callout title (success), outcome eligible
  welcome: ['Welcome!', ''],
  welcomeWithName: ['Welcome, {name}!', ''], // dashboard heading
  roviviIntakeDetails: ['Provide us with some health history and insurance information', ''],
  roviviIntake: ['Rovivi Intake', ''],
  yourProgress: ['Your Progress', ''], // dashboard heading above the callouts
  yourNextSteps: ['Your Next Steps', ''], // dashboard heading above the action cards
  basicInformationComplete: ['Your Basic Information is complete', 'Your Basic Information is Complete'], // basic-information callout title (success)
  basicInformationCompleteDetails: ['Follow the task cards below to complete your enrollment!', ''], // basic-information callout
  dashboardInfo: [
    'It looks like you’ll qualify for Zelto based on your information. Use the dashboard below to complete your enrollment. And, you can always revisit the <a>overview of Zelto</a> anytime.',
    '',
  ], // dashboard text under the heading, streamlined layout
  finalSteps: ['Next Steps', 'Próximos pasos'], // status bar, label of the fourth step
  thanksForSubmittingInfo: [
    'Thanks for submitting your information, {name}!',
    '¡Gracias por enviar su información, {name}!',
  ],
  thanksForSubmittingYourInfoNoName: [
    'Thanks for submitting your information!',
    '¡Gracias por enviar su información!',
  ],
  thankYouForSpeakingWithYourEnrollmentAdvisor: [
    'Thank you for speaking with your enrollment advisor. We hope you found the call helpful and informative.',
    '',
  ], // consultation-call callout, call complete
  currentlyReviewing: [
    'It looks like you’ll qualify for Zelto. Use the dashboard below to track your progress, complete your enrollment, and start personalizing your Zelto care plan.',
    '',
  ], // dashboard text under the heading outside the streamlined layout
  keepEyeNextSteps: [
    'Keep an eye on your inbox for next steps.',
    'Esté pendiente de su correo electrónico para conocer los próximos pasos.',
  ],
  intakeIsComplete: ['Your Call with Your Advisor is Complete!', ''], // consultation-call callout title (success), call complete
  // In Spanish: a consultation by phone.
  intakeIsScheduled: ['Your Consultation Call is Scheduled', 'Su consulta por teléfono está programada'], // consultation-call callout title (success), call booked
  // In Spanish: a consultation by phone.
  intakeNotScheduled: [
    'Your Consultation Call is Not Scheduled',
    'Su consulta por teléfono no está programada',
  ], // consultation-call callout title (warning), no call booked
  haveQuestionsGetAnswered: [
    'Have questions about Zelto? Get them answered on your call.',
    '¿Tiene preguntas sobre Zelto? Se las responderemos en su llamada.',
  ], // consultation-call callout, booked or not
  viewAppointmentDetails: ['View Appointment Details', 'Ver los detalles de la cita'],
  hpVisitNotScheduled: [
    'Your Provider Visit is Not Scheduled',
    'Su visita con el proveedor de atención médica no está programada',
  ], // provider-visit callout title (warning)
  labsReceived: ['Your Labs Have Been Received', 'Recibimos los resultados de sus análisis de laboratorio'], // labs callout title (success)
  hpVisitNotScheduledHelp: [
    'Your Enrollment Advisor will help you with this step.',
    'Su asesor de inscripción le ayudará con este paso.',
  ],
  labsReceivedDetails: [
    'Your labs will be reviewed at or following your provider video visit and can be sent to you upon request.',
    'Los resultados de sus análisis de laboratorio se revisarán durante su visita por video con el proveedor de atención médica o después de la visita. Si los pide, se le pueden enviar.',
  ], // labs callout, labs received
  hpVisitScheduled: [
    'Your Provider Video Visit is Scheduled',
    'Su visita por video con el proveedor de atención médica está programada',
  ], // provider-visit callout title (success), visit booked
  hpMeetWithProvider: [
    'Meet with a Zelto Provider to review your information and labs.',
    'Hable con un proveedor de atención médica de Zelto para revisar su información y sus análisis de laboratorio.',
  ], // provider-visit callout, booked or not
  hpVisitComplete: [
    'Your Provider Video is Complete',
    'Su visita por video con el proveedor de atención médica ya terminó',
  ], // provider-visit callout title (success), visit complete
  hpVisitCompleteDetails: [
    "Thank you for meeting with the Zelto provider. You're on your way to better metabolic health.",
    'Gracias por hablar con el proveedor de atención médica de Zelto. Va camino a una mejor salud metabólica.',
  ], // provider-visit callout, visit complete
  labsNotReceived: [
    'Your Labs Have Not Been Received',
    'No hemos recibido los resultados de sus análisis de laboratorio',
  ], // labs callout title (warning)
  labsNotReceivedDetails: [
    "We'll update this status once labs have been submitted to Zelto.",
    'Actualizaremos este estado cuando Zelto reciba los resultados de sus análisis de laboratorio.',
  ], // labs callout, labs not received
  fmaNotApprovedDetails: [
    'Our staff is reviewing all of your information and you should receive an email within 2 days with your enrollment status.',
    'Nuestro personal está revisando toda su información. Debería recibir un correo electrónico en un plazo de 2 días con el estado de su inscripción.',
  ], // final-approval callout
  fmaNotApproved: ["We're Awaiting Your Final Medical Approval", 'Su aprobación médica final está pendiente'], // final-approval callout title (warning)
  downloadLabOrder: ['Download Your Lab Order', 'Descargar su orden de laboratorio'], // labs callout second button
  sendDownloadText: ['Send text link to download', ''],
  addPaymentDetails: [
    "We'll need a valid credit card on file for your payment.",
    'Necesitaremos tener registrada una tarjeta de crédito válida para su pago.',
  ],
  addPayment: ['Add Your Payment Information', 'Agregue su información de pago'],
  addPaymentButton: ['Add Payment Details', 'Agregar datos de pago'],
  scheduleMyLabs: ['Schedule My Labs', ''], // labs callout first button, labs not received
  scheduleVideoVisit: ['Schedule your video visit', ''],
  noActionsNextSteps: ['Check the status of your tasks below.', ''], // dashboard, message of an empty action-card list
  youLearnedHowZeltoWillWorkForYou: ['You learned how Zelto will work for you', ''],
  getReadyToContinueYourJourneyToMetabolicRovivi: [
    'Get ready to continue your journey to metabolic health.',
    '',
  ],
  seeContentAgain: ['See content again', ''],
  checkOutOurFAQs: ['Check out our <a>FAQs</a>', ''], // dashboard questions section
  connectWithAnEnrollmentAdvisor: ['<a>Connect</a> with our enrollment team to learn more', ''], // dashboard questions section, not on the accelerated path
  contactOurSupportTeamWithSpecificQuestions: ['<a>Contact</a> our support team for specific questions', ''], // dashboard questions section
  questionsHeader: ['Questions?', ''], // dashboard questions section heading
  downloadAppNow: ['Download the app now', ''], // dashboard banner button in a phone's browser
  textLinkToApp: ['Text me a link to app', ''], // dashboard banner button in other browsers
  downloadAppBannerTitle: ['Download the Zelto App for the full experience', ''], // dashboard banner title (accelerated path)
  downloadAppBannerDescription: [
    'Message with your advisor, see custom content, preview the treatment perks, and more!',
    '',
  ], // dashboard banner text (accelerated path)
  historyFeatureDescription: ['Track biomarkers and send data to your care team automatically.', ''],
  messagingFeatureDescription: ['Message your dedicated care team anytime and anywhere.', ''],
  communityFeatureDescription: ['A private community full of other patients just like you.', ''],
  previewInApp: ['Preview in the app', ''],
  availableNowInApp: ['Available now in the app', ''],
})

export const findLab = catalog({
  getYourLabsHeader: ['Getting your labs', 'Cómo hacerse los análisis'],
  findALabCorp: ['Find a Labcorp Near You', 'Buscar un Labcorp cerca de usted'],
  // In Spanish: without the second sentence.
  orderAlreadyGenerated: [
    'Your order has already been generated with Labcorp. Zelto will fully cover the cost of this lab work!',
    'Su orden de laboratorio ya se generó en Labcorp.',
  ],
  checkLocationDetails: [
    'While appointments are encouraged, they are not required. Go to your nearest Labcorp location at your convenience. Please check location details as some restrictions apply.',
    'Se recomienda hacer una cita, pero no es obligatorio. Vaya al centro de Labcorp más cercano cuando le convenga. Revise los detalles del centro, ya que se aplican algunas restricciones.',
  ], // find-a-lab page paragraph
  fastingReminder: [
    'Reminder: You must fast for a minimum of 9 hours prior to getting your lab work done.',
    'Recordatorio: Debe pasar al menos 9 horas en ayunas antes de hacerse los análisis de laboratorio.',
  ], // find-a-lab page info callout
  // In Spanish: naming only the appointment type.
  selectRoutineLabwork: [
    'If you decide to make an appointment, select “Routine Labwork” for the appointment type and “I have already paid or someone else is responsible” for billing.',
    'Si decide hacer una cita, seleccione “Routine Labwork” (análisis de rutina) como tipo de cita.',
  ], // find-a-lab page paragraph
  noLabcorp: [
    'I cannot locate a Labcorp facility near me.',
    'No encuentro un centro de Labcorp cerca de mí.',
  ], // find-a-lab page, pressable line under the main button
  eaLabWorkAssistance: [
    'Your Enrollment Advisor will assist you with obtaining your lab work during your upcoming call. Make sure to mention that you were unable to find a location near you.',
    'En su próxima llamada, su asesor de inscripción le ayudará con los análisis de laboratorio. No olvide mencionar que no pudo encontrar un centro cerca de usted.',
  ],
  // In Spanish the link reads the support address and opens a mail to it.
  questionsLabwork: [
    'We can assist you in obtaining lab work if you were unable to find a location near you. Please reach out to to our {supportEmailLink}.',
    'Si tiene alguna pregunta antes, envíe un correo electrónico a {supportEmailLink}.',
  ], // cannot-find-lab modal text
  ifNotName: [
    'If the name listed above is not your legal first and last name, please reach out to your Enrollment Advisor before going to Labcorp.',
    'Si el nombre que aparece arriba no es su nombre y apellido legales, comuníquese con su asesor de inscripción antes de ir a Labcorp.',
  ], // find-a-lab page info callout under the name lines
  anOrderGenerated: [
    'An order has been generated with Labcorp under:',
    'Se generó una orden de laboratorio en Labcorp a nombre de:',
  ], // find-a-lab page, line above the name lines
  firstNameLabOrder: ['First Name: {firstName}', 'Nombre: {firstName}'], // find-a-lab page, first name line
  lastNameLabOrder: ['Last Name: {lastName}', 'Apellido: {lastName}'], // find-a-lab page, last name line
})

export const intakeScheduling = catalog({
  ...textsOf(finalSteps, 'scheduleVideoVisit'),
  goodJob: ['Good job!', '¡Buen trabajo!'],
  thanksInfoSubmitted: ['Thanks. Your information has been submitted.', 'Gracias. Su información se envió.'],
  nextStepIntake: [
    'The next step is to schedule a free, no-obligation call with an Enrollment Advisor. They’ll answer your questions and discuss how Zelto can help you reach your health goals.',
    'El siguiente paso es programar una llamada gratuita y sin compromiso con un asesor de inscripción. El asesor responderá sus preguntas y hablará con usted de cómo Zelto puede ayudarle a alcanzar sus metas de salud.',
  ],
  scheduleYourCall: ['Schedule Your Call', 'Programar su llamada'], // button when no call is booked and a scheduling link is at hand
  scheduleYourIntakeCall: ['Schedule Your Consultation', 'Programe su consulta'],
  scheduleIntake: ['Schedule Consultation', 'Programar consulta'],
  providerVideoVisit: ['Provider Video Visit', ''],
  pickCallDateTime: ['Pick a date and time for your call', 'Elija la fecha y la hora de su llamada'],
  intakeCallScheduled: ['Your consultation call is scheduled!', '¡Su consulta por teléfono está programada!'],
  prepareForCallFillForms: [
    'To prepare for your call, we need to know more about your health history. Please fill out the form as well as you can. On the call, you’ll learn how Zelto works and get your questions answered.',
    'Para preparar su llamada, necesitamos saber más de su historial de salud. Complete el formulario lo mejor que pueda. En la llamada sabrá cómo funciona Zelto y le responderemos sus preguntas.',
  ],
  aboutZelto: ['About Zelto', 'Sobre Zelto'], // status bar, label of the second step
  someoneOnYourSide: ['You’ve already got someone on your side.', 'Ya tiene a alguien de su lado.'],
  intakeCallPitch: [
    'Healthcare and benefits are hard to navigate. That’s why a Zelto expert will guide you through the rest of your enrollment. It doesn’t matter whether you’re ready to start or still have questions. Pick a time for a quick call to continue toward better metabolic health.',
    'No es fácil entender el sistema de salud ni los beneficios del seguro. Por eso, un experto de Zelto le guiará durante el resto de su inscripción. No importa si ya quiere comenzar o si todavía tiene preguntas. Elija una hora para una llamada rápida y siga su camino hacia una mejor salud metabólica.',
  ],
  optionalIntakeCallPitch: [
    'Healthcare and benefits are hard to navigate. Our experts are ready to tell you more about Zelto, answer your questions, and support you with the next steps.',
    '',
  ],
  interestedInTalkingWithSomeoneOrMovingForwardOnOwnQuestion: [
    'Have questions you want answered before you continue?',
    '',
  ],
  speakWithSomeoneOption: ['Yes, I’d like to speak with someone', ''],
  speakWithSomeoneOptionDescription: [
    'We’ll send you to your options for finding time to speak with someone',
    '',
  ],
  moveForwardOnMyOwnOption: ['I’m ready to move forward on my own', ''],
  moveForwardOnMyOwnOptionDescription: ['You can always schedule a call from your dashboard later', ''],
})

export const intakeCallConfirmation = catalog({
  intakeCallConfirmationPageTitle: ['About Zelto', 'Sobre Zelto'], // page title
  intakeCallConfirmationMainTitle: ['Your call is booked!', '¡Su llamada está programada!'], // main heading
  intakeCallConfirmationMainTitlePersonalized: [
    'Nice, {preferredName} - your call is booked!',
    'Muy bien, {preferredName}: ¡su llamada está programada!',
  ], // main heading with the argument preferredName
  providerCallConfirmationMainTitlePersonalized: ['Nice, {preferredName} - your video visit is booked!', ''],
  intakeCallConfirmationMainDescription: [
    'A confirmation email is on its way. Here are the details for your call:',
    'Pronto recibirá un correo electrónico de confirmación. Estos son los detalles de su llamada:',
  ], // leads into the call details
  providerCallConfirmationMainDescription: [
    'A confirmation email is on its way. Here are the details for your appointment:',
    '',
  ],
  intakeCallConfirmationTestimonyTitle: [
    'Our experts are here to help',
    'Nuestros expertos están aquí para ayudarle',
  ], // heading of the quotation
  intakeCallConfirmationTestimonyDescription: [
    '“[My enrollment advisor] helped me understand what my insurance covers. I had many questions, and I got an answer to every one. I heard from my advisor again and again until everything was settled. Thanks!”',
    '“[Mi asesor de inscripción] me ayudó a entender qué cubre mi seguro. Tenía muchas preguntas y recibí una respuesta a cada una. Mi asesor siguió comunicándose conmigo hasta que todo quedó resuelto. ¡Gracias!”',
  ], // quotation
  intakeCallConfirmationTestimonyAuthorInfo: ['Elena R.', ''],
  intakeCallConfirmationSubmitButtonLabel: ['Continue', 'Continuar'],
  intakeCallConfirmationAddToGoogleCalendarButtonLabel: [
    'Add to Google Calendar',
    'Agregar a Google Calendar',
  ], // primary button that adds the intake call to Google Calendar
  reschedule: ['Reschedule', 'Reprogramar'], // link label
  cancelCall: ['Cancel Call', 'Cancelar'], // link label
  cancelAppointment: ['Cancel Appointment', ''],
  viewCallDetails: ['View Call Details', 'Ver los detalles de la llamada'],
  providerCallInfo: [
    'This free, no obligation consultation with a Zelto  medical provider includes a review of your health history and provides an opportunity for you to ask more questions about Zelto.',
    'This free, no obligation consultation with a Zelto medical provider includes a review of your health history and provides an opportunity for you to ask more questions about Zelto.',
  ],
})

export const callOptions = catalog({
  callOptionsQuestion: ['When would you like to call?', '¿Cuándo le gustaría llamar?'],
  callOptionsCallNowLabel: ['Call Now', 'Llamar ahora'], // first option
  callOptionsCallNowDescription: [
    'We’ll provide a number for you to call.',
    'Le daremos un número para que llame.',
  ], // description of the first option
  callOptionsScheduleLaterLabel: ['Schedule Later', 'Programar para más tarde'], // second option
  callOptionsScheduleLaterDescription: [
    'Book a time for one of our experts to call you.',
    'Elija el día y la hora para que uno de nuestros expertos le llame.',
  ], // description of the second option
  callOptionsSubmitButtonLabel: ['Continue', 'Continuar'],
})

export const liveCall = catalog({
  liveCallPromptHeader: [`Call <a><styleB>${LIVE_CALL_PHONE}</styleB></a>`, ''], // heading
  liveCallPromptDescription: [
    `Find a quiet place and have your questions ready. When you’re ready, call <a><styleB>${LIVE_CALL_PHONE}</styleB></a>. Calls last at least 15 minutes and up to 30 minutes, depending on your needs. After your call, click “Continue”.`,
    '',
  ], // description
  liveCallSubmitButtonLabel: ['Continue', ''],
})

const COMPLETE_IN_APP = [
  'It looks like you’ll qualify for Zelto based on your information. Complete your enrollment in the Zelto app!',
  '',
] as const
const INSTANT_ACCESS = [
  'Complete your enrollment in the Zelto app! Get instant access to the support you need on your journey to metabolic health. Available on iOS and Android.',
  '',
] as const

export const downloadApp = catalog({
  downloadAppMainTitle: ['Welcome, {name}!', ''], // heading of the download page and of the texted-link page
  downloadAppMainDescription: [
    'It looks like you’ll qualify for Zelto based on your information. Open your mobile device’s camera and aim it at the QR code below. You’ll see a prompt to click and download the app.',
    '',
  ], // download page, computer layout
  downloadAppMainDescriptionMobile: COMPLETE_IN_APP, // download page, phone layout
  downloadAppMainDescriptionAOweb: [
    'It looks like you’ll qualify for Zelto based on your information. We’ve sent a link to your mobile device to download the app.',
    '',
  ], // texted-link page, computer layout
  downloadAppMainDescriptionAOwebMobile: COMPLETE_IN_APP, // texted-link page, phone layout
  downloadAppQRSubHeader: [
    'If you’re unable to access the app using the QR code above, you can search for the Zelto App manually, or keep an eye on your inbox for an email with the link.',
    '',
  ], // download page under the QR code, computer layout
  downloadAppDescription: INSTANT_ACCESS, // download page above the store badges, computer layout
  downloadAppContinueWithWeb: ['Continue in the web browser', ''], // label for going on in the web browser instead
  downloadAppDescriptionMobile: [
    'Get instant access to the support you need on your journey to metabolic health. Available on iOS and Android.',
    '',
  ], // download page, phone layout
  downloadAppButton: ['Download the app', ''],
  downloadAppNoLinkQuery: ['Didn’t receive the link?', ''], // texted-link page, computer layout
  downloadAppSendLinkButton: ['Resend the text link', ''], // texted-link page main button, computer layout
  downloadAppContinueWeb: ['Continue on web', ''], // texted-link page second button
  downloadAppFooter: INSTANT_ACCESS, // texted-link page footer above the store badges, computer layout
})

export const convertToPatient = catalog({
  convertToPatientTitle: ['Congratulations, {preferredName}!', ''], // heading
  convertToPatientDescription: [
    'Your enrollment is complete. It’s time to meet the rest of your care team and continue treatment with the Zelto app. Check your mobile device for the link and use your same email and password to log in.',
    '',
  ], // text under the heading
  convertToPatientFooter: [
    'Didn’t get the link? Use the button above to resend the link to your mobile device. You can also search the for the Zelto Rovivi app in the App or Google Play stores.',
    '',
  ], // footer under the button
  convertToPatientButton: ['Send link to download', ''], // button
})
