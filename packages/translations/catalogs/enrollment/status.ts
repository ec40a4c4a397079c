import { catalog } from '../../catalog'
import { PAYER_FACILITY_LOCATOR, PAYER_LISTING } from '../../names'

// Where an application stands, and why it can’t go on.

const WILL_REACH_OUT = [
  "We'll reach out as soon as enrollment opens. Please check your email for more instructions.",
  'Nos comunicaremos con usted en cuanto se abra la inscripción. Revise su correo electrónico para ver más instrucciones.',
] as const

export const status = catalog({
  applicationStatus: ['Application Status', 'Estado de la solicitud'], // page title
  addedToWaitlist: ["You've been added to the waitlist.", 'Agregamos su nombre a la lista de espera.'], // heading
  unableToOfferCoverage: [
    "Thank you for applying to Zelto. We're unable to offer you coverage for Zelto at this time. We've paused your enrollment and added you to the waitlist.",
    'Gracias por enviar su solicitud a Zelto. En este momento no podemos ofrecerle cobertura para Zelto. Pausamos su inscripción y agregamos su nombre a la lista de espera.',
  ], // notice
  weWillReachOutWaitlist: WILL_REACH_OUT,
  youAreNotCovered: ['You are not currently covered.', 'Actualmente no tiene cobertura para Zelto.'], // heading
  reviewedYourApplication: ["We've reviewed your application.", 'Ya revisamos su solicitud.'], // page title
  criteriaHeader: [
    'Please note that {payerName} only covers Zelto for those who meet the following criteria:',
    'Tenga en cuenta que {payerName} solo cubre Zelto para las personas que cumplen los siguientes criterios:',
  ], // leads in to the list of qualification labels
  criteriaFooter: [
    'If you are unsure if you meet the above criteria or think that you might have entered your information incorrectly, you can still move forward with Zelto.',
    'Si no sabe con certeza si cumple los criterios anteriores, o cree que pudo haber ingresado información incorrecta, de todos modos puede seguir adelante con Zelto.',
  ], // callout description
  sorryZeltoNotReady: [
    'Sorry, Zelto is not ready for you yet.',
    'Lo sentimos, Zelto todavía no está listo para usted.',
  ], // heading
  sorryZeltoNotReadyReferral: ['Sorry, Zelto is not ready for your referral applicant at this time.', ''], // heading
  thankYouForInterest: [
    'Thank you so much for your interest in joining Zelto.',
    'Muchas gracias por su interés en unirse a Zelto.',
  ],
  thankYouForInterestReferral: [
    'Thank you so much for your interest in referring an applicant to Zelto.',
    '',
  ],
  receivedInfoAndDisqualifying: [
    'We have reviewed your information, and unfortunately, we are unable to proceed with your enrollment due to the following reason(s):',
    'Revisamos su información y, lamentablemente, no podemos continuar con su inscripción por lo siguiente:',
  ], // leads in to the list of disqualification labels
  receivedInfoAndDisqualifyingReferral: [
    "We have reviewed the applicant's information, and unfortunately, we are unable to proceed with their enrollment due to the following reason(s):",
    '',
  ],
  disqualifiedWeApologize: [
    'We apologize for the inconvenience and understand that this may be disappointing. However, Zelto is committed to your safety, and we make all decisions based on clinical appropriateness. The current state of technology for remote patient monitoring is limited, and some conditions cannot be monitored safely in an outpatient setting.',
    'Lamentamos los inconvenientes y entendemos que esto puede ser decepcionante. Sin embargo, Zelto está comprometido con su seguridad, y tomamos todas las decisiones según lo que es clínicamente adecuado. La tecnología actual para el monitoreo remoto de pacientes es limitada, y algunas afecciones no se pueden vigilar de forma segura sin que el paciente esté internado.',
  ], // notice
  disqualifiedWeApologizeReferral: [
    'We apologize for the inconvenience and understand that this may be disappointing for the applicant. However, Zelto is committed to safety, and we make all decisions based on clinical appropriateness. The current state of technology for remote patient monitoring is limited, and some conditions cannot be monitored safely in an outpatient setting.',
    '',
  ],
  thankYouWellWishes: [
    'Again, thank you for your interest in Zelto, and we wish you the best on your journey to improved health.',
    'Una vez más, gracias por su interés en Zelto. Le deseamos lo mejor en su camino hacia una mejor salud.',
  ],
  thankYouWellWishesReferral: [
    'Again, thank you for your interest in referring an applicant to Zelto, and we wish them the best on their journey to improved health.',
    '',
  ],
  hasAMistake: ['Has there been a mistake?', '¿Hubo un error?'],
  ifReasonDoesNotApply: [
    'If the reason listed above does not apply to you, learn how you can <l>update your information</l>.',
    'Si el motivo indicado arriba no se aplica a usted, vea cómo puede <l>actualizar su información</l>.',
  ],
  ifReasonDoesNotApplyReferral: [
    'If the reason(s) listed above does not apply to your applicant, learn how to <l>update their information</l>.',
    '',
  ],
  madeAMistakeQuestion: ['Made a mistake on your application?', '¿Cometió un error en su solicitud?'], // callout title
  madeAMistakeQuestionReferral: ['Made a mistake on your referral application?', ''],
  qualificationCriteria: ['Zelto Qualification Criteria', 'Criterios de calificación de Zelto'], // header
  practicingMedClinic: [
    'Zelto is a practicing medical clinic for type 2 diabetes care, and patient safety is our top priority. Some medications and medical conditions could create serious safety issues in combination with our treatment. Our physicians and medical staff review our policies regularly, so your qualification status may change in the future, but we cannot proceed with your application at this time.',
    'Zelto es una clínica médica que atiende la diabetes tipo 2, y la seguridad de los pacientes es nuestra máxima prioridad. Algunos medicamentos y afecciones médicas podrían causar problemas graves de seguridad en combinación con nuestro tratamiento. Nuestros médicos y nuestro personal médico revisan nuestras normas con regularidad, por lo que es posible que más adelante usted sí califique, pero en este momento no podemos continuar con su solicitud.',
  ],
  practicingMedClinicReferral: [
    "Zelto is a practicing medical clinic for type 2 diabetes care, and patient safety is our top priority. Some medications and medical conditions could create serious safety issues in combination with our treatment. Our physicians and medical staff review our policies regularly, so the applicant's qualification status may change in the future, but we cannot proceed with their application at this time.",
    '',
  ],
  canIEdit: ['I made a mistake. Can I edit my application?', 'Cometí un error. ¿Puedo editar mi solicitud?'],
  canIEditReferral: ['I made a mistake. Can I edit my referral application?', ''],
  ifYouBelieve: [
    'If you believe that the information you provided on your application is incorrect, please click the link below.',
    'Si cree que la información que dio en su solicitud es incorrecta, haga clic en el enlace de abajo.',
  ], // callout description
  ifYouBelieveReferral: [
    'If you believe that the information you provided on your referral application is incorrect, you may edit their information using the link below.',
    '',
  ], // callout description
  editApplication: ['Edit Application', 'Editar la solicitud'], // callout button
  reviewingApplication: ["We're reviewing your application.", 'Estamos revisando su solicitud.'], // notice
  type1Eligibility: [
    "Applicants with Type 1 Diabetes are eligible for Zelto's Diabetes Management benefit. This includes free testing supplies and access to our app for tracking and resources.",
    'Los solicitantes con diabetes tipo 1 son elegibles para el beneficio de Zelto para el manejo de la diabetes. Este incluye suministros gratuitos para hacerse las mediciones y acceso a nuestra aplicación para llevar un seguimiento y encontrar recursos.',
  ],
  whatShouldIDo: ['What should I do now?', '¿Qué debo hacer ahora?'], // callout title
  weWillBeInTouch: [
    'Our team will be in touch! Keep an eye on your inbox for information on your next steps.',
    '¡Nuestro equipo se comunicará con usted! Esté pendiente de su correo electrónico para conocer los próximos pasos.',
  ],
  ifYouEnteredYourInformationIncorrectly: [
    'If you entered your information incorrectly or you are unsure if you meet the above criteria, we suggest scheduling a quick call with an Enrollment Advisor using the button below.',
    'Si ingresó información incorrecta o no sabe con certeza si cumple los criterios anteriores, le sugerimos que use el botón de abajo para programar una llamada rápida con un asesor de inscripción.',
  ],
  ifYouStillWantToProceedWaitlisted: [
    'If you still want to proceed with enrollment, we recommend reaching out to your health benefits provider and asking for them to expand access to Zelto.',
    'Si todavía quiere continuar con la inscripción, le recomendamos que se comunique con la empresa u organización que le ofrece sus beneficios de salud y le pida que amplíe el acceso a Zelto.',
  ],
  deploymentLimitedAllSpotsHaveBeenFilled: [
    "At this time, we are working with {deployment} to expand or update coverage for Zelto. We've added a spot for you on the waitlist and paused your enrollment. As soon as enrollment has re-opened, we'll reach out to you by email to continue and we look forward to getting you enrolled at that time.",
    '{deployment} solo ofrece Zelto a un número limitado de pacientes y ya se ha cubierto el cupo.',
  ], // waitlisted applicant of a named deployment
  deploymentOfferingStartingOnDate: [
    "{deployment} is offering Zelto starting on {goLiveDateString}, so we've paused your enrollment and added you to the waitlist.",
    '{deployment} ofrecerá Zelto a partir del {goLiveDateString}, por lo que pausamos su inscripción y agregamos su nombre a la lista de espera.',
  ], // deployment not yet launched
  prelaunchAlmostReady: ["We're almost ready for you!", '¡Ya casi estamos listos para usted!'], // heading
  prelaunchWillReachOut: WILL_REACH_OUT,
  noSmartphone: ['No Smartphone', 'No tiene teléfono inteligente'],
  noComputer: ['No Computer', 'No tiene computadora'],
  // In Spanish the link reads the support address and opens a mail to it.
  emailSupportWithQuestions: [
    'Please {supportEmailLink} with our support team if you have any questions.',
    'Si tiene preguntas, envíe un correo electrónico a {supportEmailLink}.',
  ], // last line
  pellarWaitlistFirstStep: ['Thanks for taking the first step', 'Gracias por dar el primer paso'], // heading
  pellarWaitlistCommunityCare: [
    'Good news! Zelto will soon be part of the Pellar community care network. We promise that this is not a "hurry up and wait" situation.',
    '¡Buenas noticias! Zelto pronto formará parte de la red de atención comunitaria de Pellar. Le prometemos que no tendrá que apurarse para después quedarse esperando.',
  ],
  pellarWaitlistReferral: [
    "Once Zelto has joined the network, any veteran with a qualifying condition and a referral from a Pellar clinician will be eligible to enroll in Zelto's diabetes reversal treatment.",
    'Una vez que Zelto forme parte de la red, todos los veteranos con una afección que califique y una referencia de su médico de Pellar podrán inscribirse en el tratamiento de Zelto para revertir la diabetes.',
  ],
  pellarWaitlistWhatsNext: ["<styleB>What's next</styleB>", '<styleB>¿Qué sigue?</styleB>'], // title of the page's second section
  pellarWaitlistInstructions: [
    `When we can accept new patients, we'll send you a follow-up email that explains how to request a referral and the next steps of enrollment. You will need to ask your provider for a referral to "${PAYER_LISTING}" (a.k.a. Zelto).`,
    `Cuando podamos aceptar pacientes nuevos, le enviaremos otro correo electrónico para explicarle cómo pedirle una referencia a su médico y cuáles son los próximos pasos de la inscripción. Deberá pedirle una referencia para “${PAYER_LISTING}” (también conocido como Zelto).`,
  ],
  pellarWaitlistReachOut: [
    'In the meantime, if you need to reach your assigned Pellar primary care provider, contact the <a>Pellar facility</a> where you are enrolled and set up an appointment today.',
    'Mientras tanto, si necesita hablar con el proveedor de atención primaria que Pellar le asignó, comuníquese hoy mismo con el <a>centro de Pellar</a> donde se inscribió y programe una cita.',
  ],
  pellarWaitlistQuestionsSupport: [
    'If you have any questions, please <a>connect with our support team</a>.',
    'Si tiene alguna pregunta, <a>comuníquese con nuestro equipo de Soporte</a>.',
  ], // last line
  goodNews: ['Good news!', ''], // heading
  thanksForSubmittingV2: ['Thanks for submitting your info!', ''], // heading
  mayContinue: ['You may continue your enrollment.', ''], // notice
  fullyCovered: ['Your care with Zelto is fully covered and at no cost to you.', ''], // notice
  unQualifiedTitle: ["We're unable to confirm coverage.", ''], // heading
  thinkYouShouldBeQualified: ['Think you should be qualified for Zelto?', ''], // notice title
  thinkYouShouldBeQualifiedDescription: [
    "If you believe you meet the coverage criteria for {Deployment}, or you're interested in learning about Zelto's self-pay options, please schedule a quick call with our enrollment team and we can determine next steps with you.",
    '',
  ], // notice description
  consultPhysician: [
    'Consult your physician or obtain some routine bloodwork if you are unsure if you meet the above criteria.',
    '',
  ],
  scheduleTIme: ['Schedule time with an advisor', ''], // notice action
  questionsV2: [
    '<a>Connect with our support team</a> or contact your benefits provider if you have any questions.',
    '',
  ], // last line
  sorryCanNotProvideCare: ['Sorry, Zelto cannot provide care for you at this time.', ''], // heading
  commitedToSaftey: [
    'We are committed to your safety and based on the following answers, you cannot be monitored safely in an outpatient setting:',
    '',
  ],
  ifYouBelieveV2: [
    'If you believe that the information provided on your application is incorrect, please use the edit button below.',
    '',
  ], // notice description
  ifYouBelieveReferralV2: [
    'If you believe that the information you provided on your referral application is incorrect, please use the edit button below.',
    '',
  ], // notice description
  pausedDeploymentWaitList: [
    "{deployment} is offering Zelto on {goLiveDate}, so we've paused your enrollment and added you to the waitlist.",
    '{deployment} ofrece Zelto el [{goLiveDate}], por lo que pausamos su inscripción y lo agregamos a la lista de espera.',
  ], // notice description
  waitListCapped: [
    "{deployment} is only offering Zelto to a limited number of members, and all of the spots have already been filled. We've paused your enrollment and added you to the waitlist.",
    '',
  ], // notice description
  pellarGoodNews: [
    "Good news! Zelto is now part of the Pellar provider network. Any veteran with type 2 diabetes and a referral from a Pellar clinician may enroll in Zelto's diabetes reversal treatment.",
    '',
  ],
  pellarToEnroll: ["To enroll, you'll need a referral from your Pellar Medical Center doctor.", ''], // notice title
  pellarToEnrollDescription: [
    `Ask your doctor for a referral to "${PAYER_LISTING}" (this is Zelto). Once we've received your referral, we'll send you a follow-up email with the enrollment steps.`,
    '',
  ], // notice description
  pellarNeedAssistance: [
    `If you need assistance reaching your assigned Pellar primary care doctor, contact the Pellar facility (<a>${PAYER_FACILITY_LOCATOR}</a>) where you are enrolled and set up an appointment today.`,
    '',
  ],
  pellarWaitlistQuestions: [
    'If you have any questions, or have already obtained your referral, please <a>connect with our support team</a>.',
    '',
  ], // last line
})

export const disqualifications = catalog({
  dqIsPregnantNursing: ['Pregnancy', 'Embarazo'],
  dqType1Diabetes: ['Type 1 Diabetes', 'Diabetes tipo 1'],
  dqHasHeartAttack: ['Heart Attack', 'Ataque al corazón'],
  dqCannotCommunicateInEnglish: ['Unsupported Primary Language', 'No atendemos en su idioma principal'],
  dqNoSmartphone: ['No Smartphone', 'No tiene teléfono inteligente'],
  dqNoComputer: ['No Computer', 'No tiene computadora'],
  dqAgeUpperLimit: ['Age Limit Exceeded', 'Supera el límite de edad'],
  dqAgeLowerLimit: ['Age Minimum Not Met', 'No tiene la edad mínima'],
  dqIsOnDialysis: ['Dialysis', 'Diálisis'],
  dqHasInsulinPumpPatch: ['Insulin Pump or Patch', 'Bomba o parche de insulina'],
})

export const nonQualifications = catalog({
  nqType2: ['Type 2 Diabetes', 'Diabetes tipo 2'],
  nqType1: ['Type 1 Diabetes', 'Diabetes tipo 1'],
  nqType2WithMedsBeyondMetformin: [
    'Type 2 Diabetes with a qualifying medication',
    'Diabetes tipo 2 con un medicamento que califica',
  ],
  nqPrediabetes: ['Prediabetes', 'Prediabetes'],
  nqPrediabetesWithBmiAbove35: ['Prediabetes with a BMI over 35', 'Prediabetes con un IMC de más de 35'],
  nqPrediabetesWithBmiAbove34: ['Prediabetes with a BMI over 34', 'Prediabetes con un IMC de más de 34'],
  nqObesityWithBmiAbove30: ['Obesity with BMI over 30', 'Obesidad con un IMC de más de 30'],
  nqNotQualified: ['Does not meet qualification criteria', 'No cumple los criterios de calificación'],
  nqQualifiedNoDx: ['Meets qualification criteria', 'Cumple los criterios de calificación'],
})
