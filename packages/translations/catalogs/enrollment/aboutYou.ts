import { catalog, textsOf } from '../../catalog'
import { profile } from '../profile'

// The health history of an applicant, page by page: named by form schemas of the server.

export const aboutYou1 = catalog({
  roviviHistory: ['Rovivi History', 'Historial de salud'], // title of the health-history step
  roviviInfo: ['Rovivi Info', 'Información sobre tu salud'], // label of the health-history step of EnrollmentStatusBar
  aboutYouHeader: ['About You', 'Sobre usted'], // title of the first health-history form
  weNeedMoreInfo: ['We need a little more information.', 'Necesitamos un poco más de información.'], // description of the first health-history form
  nextStepRoviviHistory: [
    'The next step for enrolling in Zelto is filling out your health history, which will be used by your Enrollment Advisor and our Zelto Medical Providers to ensure you get the best care possible.',
    'El siguiente paso para inscribirse en Zelto es completar su historial de salud. Su asesor de inscripción y los proveedores de atención médica de Zelto lo usarán para que usted reciba la mejor atención posible.',
  ], // continued description of the first health-history form
  roviviFamiliarity: [
    'In general, how familiar are you with your health history?',
    'En general, ¿qué tan bien conoce su historial de salud?',
  ],
  notFamiliar: ['Not very familiar', 'No muy bien'], // answer to roviviFamiliarity
  limitedUnderstanding: [
    'I have a very limited understanding of my health history',
    'Conozco muy poco mi historial de salud',
  ], // answer to roviviFamiliarity
  somewhatFamiliar: ['Somewhat familiar', 'Más o menos bien'], // answer to roviviFamiliarity
  decentUnderstanding: [
    'I have a decent understanding of my health history',
    'Conozco bastante mi historial de salud',
  ], // answer to roviviFamiliarity
  veryFamiliar: ['Very familiar', 'Muy bien'], // answer to roviviFamiliarity
  strongUnderstanding: [
    'I have a very strong understanding of my health history',
    'Conozco muy bien mi historial de salud',
  ], // answer to roviviFamiliarity
  howConfident: [
    'On a scale of 1-10, with 10 being "completely confident", how confident are you that you can control and manage most of your health problems?',
    'En una escala del 1 al 10, donde 10 significa “total confianza”, ¿cuánta confianza tiene en que puede controlar y manejar la mayoría de sus problemas de salud?',
  ], // question on a scale of 1 to 10
  whatPrimaryReasons: [
    'What are your primary reasons for being interested in Zelto?',
    '¿Cuáles son las razones principales por las que le interesa Zelto?',
  ],
  reversingType2: [
    'Reversing type 2 diabetes or prediabetes',
    'Revertir la diabetes tipo 2 o la prediabetes',
  ], // reason, answer to whatPrimaryReasons
  drugReduction: [
    'Reducing/eliminating diabetes medication',
    'Reducir o eliminar los medicamentos para la diabetes',
  ],
  a1cReduction: ['Reducing A1c', 'Bajar la A1c'],
  weightLoss: ['Losing weight', 'Bajar de peso'],
  controlBloodSugar: ['Getting control of blood sugar', 'Controlar el azúcar en la sangre'],
  betterUnderstandingBloodSugar: [
    'Better understanding my blood sugar',
    'Entender mejor mi azúcar en la sangre',
  ],
  trackBloodSugar: [
    'Getting supplies to track my blood sugar',
    'Recibir suministros para hacer un seguimiento de mi azúcar en la sangre',
  ],
  havingMoreEnergy: ['Having more energy', 'Tener más energía'],
  metabolicRovivi: ['Improving metabolic health', 'Mejorar la salud metabólica'],
  doYouKnowHowZeltoWorks: [
    'Do you know how the Zelto treatment works?',
    '¿Sabe cómo funciona el tratamiento de Zelto?',
  ],
  knowEnough: [
    'I know enough about how the Zelto treatment works.',
    'Sé lo suficiente sobre cómo funciona el tratamiento de Zelto.',
  ], // answer to doYouKnowHowZeltoWorks
  knowBitMore: [
    'I know a little bit about how the Zelto treatment works.',
    'Sé un poco sobre cómo funciona el tratamiento de Zelto.',
  ], // answer to doYouKnowHowZeltoWorks
  dontKnowHowZeltoWorks: [
    'I don’t know how the Zelto treatment works.',
    'No sé cómo funciona el tratamiento de Zelto.',
  ], // answer to doYouKnowHowZeltoWorks
  readyTryNewDiabetesRx: [
    'Are you ready to try a new diabetes treatment?',
    '¿Quiere probar un tratamiento nuevo para la diabetes?',
  ],
  readyAsap: ['I am ready to start as soon as possible!', '¡Quiero comenzar lo antes posible!'], // answer to readyTryNewDiabetesRx
  wantToStartBut: [
    "I want to start, but I'd like answers to a few questions first.",
    'Quiero comenzar, pero primero me gustaría aclarar algunas dudas.',
  ], // answer to readyTryNewDiabetesRx
  notSureAboutStarting: [
    'I am not sure if I want to start. I need to learn more.',
    'No sé si quiero comenzar. Necesito saber más.',
  ], // answer to readyTryNewDiabetesRx
  willingReduceCarbs: [
    'Are you willing to reduce your daily carbohydrate intake?',
    'Para tener éxito en Zelto, debe adoptar una dieta cetogénica y baja en carbohidratos. ¿Está listo para cambiar su dieta?',
  ], // question on adopting the low-carbohydrate diet
  letsGetToKnowYou: ['Let’s get to know you a little better!', '¡Queremos saber un poco más de usted!'], // heading of the first page of the About You form
})

export const aboutYou2 = catalog({
  ...textsOf(profile, 'address', 'city', 'state', 'zip'),
  whereAreYouLocated: ['Where are you located?', '¿Dónde vive?'], // title of the address page
  weWillShipStarterKitToAddress: [
    'Once your enrollment is complete, we’ll ship you a Zelto starter kit. If you cannot receive packages securely at your home address, please provide an alternate shipping address.',
    'Cuando se complete su inscripción, le enviaremos un kit de inicio de Zelto. Si no puede recibir paquetes de forma segura en su domicilio, indique otra dirección de envío.',
  ], // description of the address page
  unacceptableAddressRecourse: [
    '<styleB>Currently we do not ship to P.O. boxes.</styleB> If you still cannot provide an alternate shipping address, please reach out to your Enrollment Advisor for additional support.',
    '<styleB>Actualmente no hacemos envíos a apartados postales (P.O. boxes).</styleB> Si aun así no puede indicar otra dirección de envío, comuníquese con su asesor de inscripción para recibir más ayuda.',
  ], // notice for an applicant without a safe shipping address
  addressContinued: ['Apartment, suite, etc.', 'Apartamento, suite, etc.'], // label of the second street line
  chooseState: ['Choose a state', 'Elija un estado'], // placeholder of the state field
  differentShipping: [
    'I need to use a different address for shipping',
    'Necesito usar otra dirección para los envíos',
  ], // checkbox for a shipping address other than the home address
  shippingAddress: ['Shipping Address', 'Dirección de envío'], // section heading
  supplyShippingAddress: [
    'Please supply an alternate address that we can ship your starter kit to.',
    'Indique otra dirección a la que podamos enviar su kit de inicio.',
  ], // prompt for the alternate shipping address
  addressVerification: ['Address Verification', 'Verificación de la dirección'], // title of the address verification
  shippingAddressVerification: ['Shipping Address Verification', 'Verificación de la dirección de envío'], // title of the shipping address verification
  addressVerificationMessage: [
    'Please confirm or update your address below. Any suggested edits will appear in <styleR>red</styleR>.',
    'Confirme o actualice abajo su dirección. Los cambios sugeridos aparecerán en <styleR>rojo</styleR>.',
  ], // description of the address verification
  originalAddress: ['Original address:', 'Dirección original:'], // label of the entered-address choice of AddressValidationQuestionField
  suggestedAddress: ['Suggested address:', 'Dirección sugerida:'], // label of the suggested-address choice of AddressValidationQuestionField
  formattedAddress: ['{address_1}\n{address_2}\n{city}, {province}\n{postal_code}', ''],
  specialNote: [
    'Note: We’ll ship your free Zelto starter kit once your enrollment is complete. If you cannot receive packages securely at your home address, please provide an alternate shipping address.',
    'Nota: Le enviaremos su kit de inicio gratuito de Zelto cuando se complete su inscripción. Si no puede recibir paquetes de forma segura en su domicilio, indique otra dirección de envío.',
  ], // note form of weWillShipStarterKitToAddress
  needSafeShippingAddress: [
    'We need a safe place to ship your Zelto starter kit once you complete your enrollment. <styleB>Please note: we do not ship to P.O. boxes.</styleB>',
    '',
  ], // description of the address collection section
})

export const aboutYou3 = catalog({
  commonConditions: ['Common Medical Conditions', 'Afecciones médicas comunes'], // title of the conditions list, superseded by justTwoMoreQuickQuestions
  justTwoMoreQuickQuestions: ['Just two more quick questions!', '¡Solo dos preguntas rápidas más!'], // title of the conditions list
  commonQuestionsAffectTreatment: [
    'These are some common questions about some general health issues that would effect your treatment with Zelto. Please read carefully and respond accordingly.',
    'Estas son algunas preguntas comunes sobre problemas generales de salud que afectarían su tratamiento con Zelto. Léalas con atención y responda según su caso.',
  ], // description of the conditions list
  haveConditions: [
    'Do you have any of the following conditions?',
    '¿Tiene alguna de las siguientes afecciones?',
  ], // question of the first checklist
  checkAllThatApply: ['Please check all that apply.', 'Marque todas las opciones que correspondan.'], // prompt under a checklist
  // In Spanish: the same Spanish text as checkAllThatApply.
  checkAnyAllThatApply: ['Check any/all that apply.', 'Marque todas las opciones que correspondan.'], // prompt under a checklist
  fattyLiverDisease: ['Fatty liver disease', 'Hígado graso'], // option of haveConditions
  gout: ['Gout', 'Gota'], // option of haveConditions
  heartAttack: ['Heart attack', 'Ataque al corazón'], // option of haveConditions
  highBloodPressure: ['High blood pressure/hypertension', 'Presión arterial alta/hipertensión'], // option of haveConditions
  highCholesterol: ['High cholesterol/triglycerides', 'Colesterol/triglicérdo alto'], // option of haveConditions
  pcos: ['Polycystic ovarian syndrome (PCOS)', 'Síndrome de ovario poliquístico (SOP)'], // option of haveConditions
  kidneyStones: ['Kidney stones', 'Piedras en los riñones'], // option of haveConditions
  osa: ['Sleep apnea (OSA)', 'Apnea del sueño (AOS)'], // option of haveConditions
  stroke: ['Stroke', 'Derrame cerebral'], // option of haveConditions
  gestationalDiabetesHistory: [
    'Gestational diabetes (diabetes of pregnancy)',
    'Diabetes gestacional (diabetes del embarazo)',
  ], // option of haveConditions
  otherRovivi: ['Other General Rovivi', 'Otros temas de salud general'], // header of the other-general-health part
  bloodDisease: ['Blood diseases', 'Enfermedades de la sangre'], // option of otherRoviviHistory
  bloodDiseaseDescription: ['(e.g. anemia)', '(p. ej., anemia)'], // example under bloodDisease
  brainOrNerveDescription: ['(e.g. TBI)', '(p. ej., lesión cerebral traumática)'], // example under brainOrNerve
  heartDiseaseDescription: ['(e.g. high cholesterol)', '(p. ej., colesterol alto)'], // example under heartDisease
  hormonalDescription: ['(e.g. thyroid)', '(p. ej., tiroides)'], // example under hormonal
  kidneyDescription: ['(e.g. low kidney function)', '(p. ej., función baja de los riñones)'], // example under kidney
  lungsDescription: ['(e.g. asthma, COPD)', '(p. ej., asma, EPOC)'], // example under lungs
  muscleBoneJointDescription: ['(e.g. arthritis)', '(p. ej., artritis)'], // example under muscleBoneJoint
  pregnancyBreastfeedingDescription: ['(current/planned)', '(actuales o planeados)'], // example under pregnancyBreastfeeding
  psychDescription: ['(e.g. anxiety, eating disorder)', '(p. ej., ansiedad, trastorno alimentario)'], // example under psych
  reproductiveRoviviDescription: ['(e.g. infertility)', '(p. ej., infertilidad)'], // example under reproductiveRovivi
  stomachIntestineLiverDescription: ['(e.g. pancreatitis)', '(p. ej., pancreatitis)'], // example under stomachIntestineLiver
  brainOrNerve: ['Brain or nervous system', 'Cerebro o sistema nervioso'], // option of otherRoviviHistory
  cancer: ['Cancer', 'Cáncer'], // option of otherRoviviHistory
  ent: ['Eyes, ears, sinus, nose, or throat', 'Ojos, oídos, senos paranasales, nariz o garganta'], // option of otherRoviviHistory
  heartDisease: ['Heart or blood vessels', 'Corazón o vasos sanguíneos'], // option of otherRoviviHistory
  hormonal: ['Hormonal or endocrine system', 'Sistema hormonal o endocrino'], // option of otherRoviviHistory
  kidney: ['Kidneys or bladder', 'Riñones o vejiga'], // option of otherRoviviHistory
  lungs: ['Lungs', 'Pulmones'], // option of otherRoviviHistory
  muscleBoneJoint: ['Muscles, bones, or joints', 'Músculos, huesos o articulaciones'], // option of otherRoviviHistory
  noAdditional: [
    'I do not have any of the above general health problems',
    'No tengo ninguno de los problemas de salud general anteriores',
  ],
  pregnancyBreastfeeding: ['Pregnancy or breastfeeding', 'Embarazo o lactancia'], // option of otherRoviviHistory
  psych: ['Psychiatric or mental health', 'Salud psiquiátrica o mental'], // option of otherRoviviHistory
  reproductiveRovivi: ['Reproductive and sexual health', 'Salud reproductiva y sexual'], // option of otherRoviviHistory
  stomachIntestineLiver: [
    'Stomach, intestines, liver, gallbladder, pancreas',
    'Estómago, intestinos, hígado, vesícula, páncreas',
  ], // option of otherRoviviHistory
  otherRoviviHistory: [
    'Do you have a history of any of the following conditions?',
    '¿Tiene o ha tenido alguna de las siguientes afecciones?',
  ], // question of the second checklist
  mustAddGeneralRovivi: [
    'You must either add other general health conditions or select "I do not have any of the above general health problems".',
    'Debe agregar otras afecciones de salud general o seleccionar “No tengo ninguno de los problemas de salud general anteriores”.',
  ], // validation message
  haveConditionsOrHistory: ['Do you have or have you had any of the following conditions?', ''], // question on present or past conditions
  anxiety: ['Anxiety', 'Ansiedad'],
  breastfeedingCurrently: ['Breastfeeding (currently)', 'Lactancia (actualmente)'],
  depression: ['Depression', 'Depresión'],
  heartAttackCoronaryArteryDisease: [
    'Heart attack or coronary artery disease',
    'Ataque al corazón o enfermedad de las arterias coronarias',
  ],
  kidneyDisease: ['Kidney disease', 'Enfermedad de los riñones'],
  poorCirculationPeripheralVascularDisease: [
    'Poor circulation/peripheral vascular disease',
    'Mala circulación/enfermedad vascular periférica',
  ],
  thyroidDisease: ['Thyroid disease', 'Enfermedad de la tiroides'],
  congestiveHeartFailure: ['Congestive heart failure', 'Insuficiencia cardíaca congestiva'],
  noneOfTheAbove: ['None of the above', 'Ninguna de las anteriores'],
})

export const aboutYou4 = catalog({
  diabetesHistoryTitle: ['Blood Sugar History', 'Historial de azúcar en la sangre'], // page heading
  shareMoreDetails: [
    'Share some more details about your health history. Your enrollment advisor and our Zelto medical providers will use this information to ensure you get the best care possible.',
    'Cuéntenos más detalles de su historial de salud. Su asesor de inscripción y los proveedores de atención médica de Zelto usarán esta información para que usted reciba la mejor atención posible.',
  ], // section description
  howDiagnosed: [
    'How was your diabetes/prediabetes diagnosed?',
    '¿Cómo le diagnosticaron la diabetes o la prediabetes?',
  ],
  routineScreening: [
    'I was diagnosed by routine labs and didn’t have symptoms',
    'Examen de rutina (sin síntomas)',
  ], // answer to howDiagnosed
  notHavingSymptoms: [
    'I wasn’t having symptoms, but I was diagnosed based on routine screening tests',
    'No tenía síntomas, pero me diagnosticaron por exámenes de rutina',
  ], // answer to howDiagnosed
  symptomsNotCritical: [
    'I had symptoms and labs showed that I have diabetes or prediabetes',
    'Síntomas (no críticos)',
  ], // answer to howDiagnosed
  minorSymptoms: [
    'I was having minor symptoms but wasn’t hospitalized at the time of diagnosis',
    'Tenía síntomas leves, pero no me hospitalizaron en el momento del diagnóstico',
  ], // answer to howDiagnosed
  hospitalization: ['Hospitalization', 'Hospitalización'], // short answer to howDiagnosed
  hospitalized: [
    'I was having symptoms for which I was hospitalized at the time of diagnosis',
    'Tenía síntomas por los que me hospitalizaron en el momento del diagnóstico',
  ], // answer to howDiagnosed
  undiagnosed: ['I have not been diagnosed with diabetes or prediabetes', 'No diagnosticado'], // answer to howDiagnosed
  notDiagnosed: [
    'I have not been diagnosed with prediabetes or type 2 diabetes',
    'No me han diagnosticado prediabetes ni diabetes tipo 2',
  ], // answer to howDiagnosed
  notSureDiagnosis: [
    'I am not sure if I have been diagnosed with prediabetes or type 2 diabetes',
    'No sé si me han diagnosticado prediabetes o diabetes tipo 2',
  ], // answer to howDiagnosed
  haveYouBeenTreated: [
    'Have you ever been treated with insulin in a hospital or urgent care center because your blood sugar was very high?',
    '¿Alguna vez recibió tratamiento con insulina en un hospital o en un centro de atención de urgencia porque su nivel de azúcar en la sangre estaba muy alto?',
  ],
})
