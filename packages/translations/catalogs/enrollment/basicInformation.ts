import { catalog, textsOf } from '../../catalog'
import { GOVERNMENT_PAYER } from '../../names'
import { enrollmentBase } from '../enrollmentBase'
import { aboutYou2 } from './aboutYou'

// Basic information and medical eligibility: named by form schemas of the server.

export const basicInformation = catalog({
  ...textsOf(aboutYou2, 'chooseState'),
  ...textsOf(enrollmentBase, 'invalidZip', 'invalidWeight'),
  basicInformationTitle: ['Basic Information', 'Información básica'],
  medicalEligibilityTitle: ['Medical Eligibility', 'Elegibilidad médica'],
  tellUsAboutYourself: ['Tell us a little about yourself.', 'Cuéntenos un poco sobre usted.'],
  checkMedicalEligibility: ['Check your medical eligibility', 'Verifique su elegibilidad médica'],
  basicInfoPrompt: [
    'You’ve created a Zelto account. Please complete the form below to find out whether a Zelto care plan fits your health needs. Afterward, we’ll confirm your care coverage from your benefit plan.',
    'Usted ya creó una cuenta de Zelto. Complete el formulario de abajo para saber si un plan de atención de Zelto es adecuado para sus necesidades de salud. Después confirmaremos su cobertura según su plan de beneficios.',
  ],
  basicInfoPromptAlt: [
    'Zelto uses food as medicine to treat members with high weight, prediabetes or diabetes. Please answer the questions below to confirm that your plan covers your specific health needs.',
    'Zelto usa los alimentos como medicina para tratar a miembros con exceso de peso, prediabetes o diabetes. Responda las preguntas de abajo para confirmar que su plan cubre sus necesidades de salud específicas.',
  ],
  tellUsAboutYou: ['Tell us a little more about you...', 'Cuéntenos un poco más sobre usted...'],
  firstStepBI: [
    'The first step in applying for Zelto is providing some contact, health, and coverage information.',
    'El primer paso para enviar su solicitud a Zelto es dar algunos datos de contacto, de salud y de cobertura.',
  ],
  freeCallWithEA: [
    'You’ll also be able to book a free, no-obligation phone consultation with your enrollment advisor about how Zelto can help you reach your health goals.',
    'También podrá reservar una consulta por teléfono, gratuita y sin compromiso, con su asesor de inscripción para hablar de cómo Zelto puede ayudarle a alcanzar sus metas de salud.',
  ],
  personalInformation: ['Personal Information', 'Información personal'],
  residentialState: ['Residential State', 'Estado donde vive'],
  residentialZip: ['Residential Zip Code', 'Código postal de su domicilio'],
  primaryLanguage: ['Primary Language', 'Idioma principal'],
  selectLanguage: ['Select a language', 'Seleccione un idioma'],
  zeltoServiceLanguage: [
    "Please note: Zelto's services are not currently offered in your primary language.",
    'Tenga en cuenta que los servicios de Zelto no se ofrecen actualmente en su idioma principal.',
  ],
  englishIsRequired: [
    'You will be required to communicate with Zelto in English.',
    'Deberá comunicarse con Zelto en inglés.',
  ],
  canYouCommunicateInEnglish: [
    'Can you communicate with Zelto in English?',
    '¿Puede comunicarse con Zelto en inglés?',
  ],
  phoneSetup: [
    'Do you have a smartphone with internet access?',
    '¿Tiene un teléfono inteligente con acceso a internet?',
  ],
  areYouSure: ['Are you sure?', '¿Es correcta su respuesta?'],
  smartphoneDef: [
    'A "smartphone" is a phone that can connect to the internet and use downloaded applications, or "apps".',
    'Un “teléfono inteligente” es un teléfono que puede conectarse a internet y usar aplicaciones descargadas, o “apps”.',
  ],
  optionalHowHear: [
    '(Optional) How did you first hear about Zelto?',
    '(Opcional) ¿Cómo se enteró de Zelto por primera vez?',
  ],
  howHear: ['How did you first hear about Zelto?', '¿Cómo se enteró de Zelto por primera vez?'],
  emailFromWork: ['Email', 'Correo electrónico'],
  snailMail: ['Snail mail', 'Correo postal'],
  socialMediaAds: ['Online ad', 'Anuncio en internet'],
  hcp: ['Rovivicare provider', 'Proveedor de atención médica'],
  wordOfMouth: ['Word of mouth', 'Por otra persona'],
  research: ['Online research', 'Búsqueda en internet'],
  news: ['News or media', 'Noticias o medios de comunicación'],
  telemarketing: ['Telemarketing', 'Llamada de publicidad'],
  tvRadio: ['TV or Radio ad', 'Anuncio de TV o radio'],
  roviviInfo: ['Rovivi Information', 'Información de salud'],
  whichDiagnosed: [
    'Which of the following have you been diagnosed with?',
    '¿Cuál de los siguientes diagnósticos ha recibido?',
  ],
  whichConditionBestDescribesYourNeed: [
    'Which condition best describes your need?',
    '¿Para qué afección necesita atención principalmente?',
  ],
  prediabetes: ['Prediabetes', 'Prediabetes'],
  type1Diabetes: ['Type 1 Diabetes', 'Diabetes tipo 1'],
  type2Diabetes: ['Type 2 Diabetes', 'Diabetes tipo 2'],
  noDiabetes: ['No diabetes diagnosis', 'Sin diagnóstico de diabetes'],
  weightNoDiabetes: [
    'Weight (No pre/diabetes diagnosis)',
    'Peso (sin diagnóstico de prediabetes ni de diabetes)',
  ],
  caution: [
    "People with type 1 diabetes don't make any insulin, or very little. People with type 2 diabetes either don't make enough insulin, their cells don't respond to insulin, or both.",
    'Las personas con diabetes tipo 1 no producen insulina, o producen muy poca. Las personas con diabetes tipo 2 no producen suficiente insulina, o sus células no responden a la insulina, o les pasan las dos cosas.',
  ],
  takingMeds: [
    'Are you taking any diabetes medications besides metformin?',
    '¿Usa algún medicamento para la diabetes aparte de la metformina?',
  ],
  everPrescribedInsulin: ['Have you ever been prescribed insulin?', '¿Alguna vez le han recetado insulina?'],
  takingInsulinNow: ["Yes, I'm currently taking insulin", 'Sí, actualmente uso insulina'],
  tookInsulin: [
    "Yes, but in the past. I don't currently take insulin.",
    'Sí, pero en el pasado. Actualmente no uso insulina.',
  ],
  neverInsulin: ["I've never taken insulin", 'Nunca he usado insulina'],
  imNotSure: ["I'm not sure", 'No lo sé'],
  whenStartedInsulin: ['In what year did you start taking insulin?', '¿En qué año comenzó a usar insulina?'],
  whenStoppedInsulin: ['In what year did you stop taking insulin?', '¿En qué año dejó de usar insulina?'],
  undergoDialysis: ['Do you currently undergo dialysis?', '¿Recibe diálisis actualmente?'],
  dialysisRx: [
    'Dialysis is a treatment for people whose kidneys can no longer function.',
    'La diálisis es un tratamiento para personas cuyos riñones ya no pueden funcionar.',
  ],
  isPregnant: ['Are you currently pregnant?', '¿Está embarazada actualmente?'],
  coverageInfo: ['Coverage Information', 'Información de cobertura'],
  howAccessZelto: ['How will you be accessing Zelto?', '¿Cómo tendrá acceso a Zelto?'],
  iAmCovered: ["I'm covered", 'Tengo cobertura'],
  iAmDependent: ["I'm a dependent", 'Tengo cobertura como dependiente'],
  iWillPay: ["I'll pay out of pocket", 'Pagaré de mi bolsillo'],
  iAmVeteran: ['I am a U.S. veteran', 'Soy veterano(a) de las Fuerzas Armadas de EE. UU.'],
  toldIAmCovered: [
    "My employer, health plan or provider has told me that I'm covered for Zelto",
    'Mi empleador, plan de salud o proveedor de atención médica me dijo que tengo cobertura para Zelto',
  ],
  coveredDependent: [
    'I am covered as a dependent of someone receiving Zelto as a benefit',
    'Tengo cobertura como dependiente de una persona que recibe Zelto como beneficio',
  ],
  coveredPellar: [
    `I am covered by the ${GOVERNMENT_PAYER} (Pellar)`,
    `Tengo cobertura del ${GOVERNMENT_PAYER} (Pellar)`,
  ],
  whoIsEmployer: ['Who is your employer?', '¿Quién es su empleador?'],
  selectEmployer: [
    'If covered by an employer, please select from the dropdown',
    'Si está cubierto por un empleador, seleccione del menú desplegable',
  ],
  whoIsCoveringEmployer: ['Who is the covering employer?', '¿Qué empleador le da la cobertura?'],
  searchEmployer: ['Search Employer Name', 'Buscar el nombre del empleador'],
  policyholder: ['What is your insurance plan?', '¿Cuál es su plan de seguro?'],
  dependent: [
    'What is the covering health insurance plan?',
    '¿Qué plan de seguro de salud le da la cobertura?',
  ],
  searchInsurance: ['Search Insurer Name', 'Buscar el nombre de la aseguradora'],
  socialSecurity: ['Social Security Number', 'Número de Seguro Social'],
  invalidSsn: [
    'Please enter a valid SSN (999-99-9999)',
    'Ingrese un número de Seguro Social válido (999-99-9999)',
  ],
  whyAsking: ['Why are we asking this?', '¿Por qué le preguntamos esto?'],
  costOfZeltoTreatment: [
    'The cost of the Zelto Treatment is {monthlyCost} per month*',
    'El costo del tratamiento de Zelto es de {monthlyCost} al mes*',
  ],
  oneTimeInitiation: [
    '*There is a one-time {initiationCost} initiation fee paid up front.',
    '*Hay una cuota de inicio de {initiationCost} que se paga una sola vez y por adelantado.',
  ],
  infoOnlyUsed: [
    `This information is only used to verify your health coverage through the <a>${GOVERNMENT_PAYER}</a>. To enroll in Zelto, you need a referral from your Pellar primary care provider.`,
    `Esta información se usa únicamente para verificar su cobertura de salud con el <a>${GOVERNMENT_PAYER}</a>. Para inscribirse en Zelto, necesita una referencia de su médico de atención primaria de Pellar.`,
  ],
  reviewedPrivacyPractices: [
    'I have reviewed and accept the <a1>Notice of Privacy Practices</a1>.',
    'He revisado y acepto el <a1>Aviso de Prácticas de Privacidad</a1>.',
  ],
  mustAcceptPrivacyPractices: [
    'You must accept the Notice of Privacy Practices',
    'Debe aceptar el Aviso de Prácticas de Privacidad',
  ],
  reviewedGinaAuthorization: [
    'I have read and agree to the <a1>GINA Authorization</a1>.',
    'He leído y acepto la <a1>Autorización GINA</a1>.',
  ],
  mustAcceptGinaAuthorization: [
    'You must accept the GINA Authorization',
    'Debe aceptar la Autorización GINA',
  ],
  error422StatusCodeQRTN: [
    'Please make sure to go through the Dovrani portal first. If you already have, please reach out to Support.',
    'Asegúrese de pasar primero por el portal de Dovrani. Si ya lo hizo, comuníquese con Soporte.',
  ],
  error400StatusCodeSubmit: [
    'Please review your responses and try again. If the error persists, please contact Support.',
    'Revise sus respuestas e inténtelo de nuevo. Si el error continúa, comuníquese con Soporte.',
  ],
  insulinPumpPatchQuestion: [
    'Are you currently on an insulin pump or patch?',
    '¿Usa actualmente una bomba o un parche de insulina?',
  ],
  checkMedicalExclusionsPageHeader: [
    'Last question: medical exclusions',
    'Última pregunta: exclusiones médicas',
  ],
  checkMedicalExclusionsPagePrompt: [
    'Our approach to care is not a good fit if you have one of the below medical needs.',
    'Nuestra forma de atención no es adecuada para usted si tiene una de las siguientes necesidades médicas.',
  ],
  exclusionsQuestion: [
    'Do any of the exclusions apply to you?',
    '¿Se encuentra en alguna de estas situaciones?',
  ],
  exclusionsPregnant: ['I am currently pregnant', 'Actualmente estoy embarazada'],
  exclusionsDialysis: ['I am currently on dialysis', 'Actualmente recibo diálisis'],
  exclusionsInsulinPumpOrPatch: [
    'I use a pump or patch to administer my insulin',
    'Uso una bomba o un parche para administrarme la insulina',
  ],
  exclusionsEnglish: [
    'I do not feel comfortable communicating with Zelto about my medical care in either English or Spanish',
    'No me resulta cómodo comunicarme con Zelto sobre mi atención médica ni en inglés ni en español',
  ],
  exclusionsSmartphone: [
    'I do not have a smartphone with internet access to engage with Zelto’s virtual care',
    'No tengo un teléfono inteligente con acceso a internet para usar la atención virtual de Zelto',
  ],
  exclusionsNone: [
    'No, none of the above conditions apply to me',
    'No, ninguna de las situaciones anteriores se aplica a mí',
  ],
})
