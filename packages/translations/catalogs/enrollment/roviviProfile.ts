import { catalog, textsOf } from '../../catalog'
import {
  METER_BENEFIT_ADDRESS,
  METER_EMPLOYER,
  METER_REGISTRATION_PHONE,
  PHARMACY_BENEFIT,
  PHARMACY_CHAIN,
} from '../../names'
import { profile } from '../profile'

// The health profile, page by page: named by form schemas of the server.

export const roviviProfile1 = catalog({
  ...textsOf(profile, 'ancestry'),
  yourRoviviProfile: ['Your Rovivi Profile', 'Su perfil de salud'], // heading of the whole form
  yourRace: [
    'With which racial or ethnic group(s) do you most identify? Please check all that apply to you.',
    '¿Con qué razas o grupos étnicos se identifica más? Marque todas las opciones que correspondan.',
  ], // race question
  americanNative: ['American Indian or Alaska Native', 'Indígena de las Américas o nativa de Alaska'], // option of the race question
  asian: ['Asian', 'Asiática'], // option of the race question
  africanDescent: ['Black or African American', 'Negra o afroamericana'], // option of the race question
  latinx: ['Hispanic or Latino', 'Hispana o latina'], // option of the race question
  pacificIslander: [
    'Native Hawaiian or Other Pacific Islander',
    'Nativa de Hawái o de otra isla del Pacífico',
  ], // option of the race question
  europeanDescent: ['White', 'Blanca'], // option of the race question
  raceNotDescribed: [
    'My race/ethnicity is not described by any of the labels',
    'Ninguna de las opciones describe mi raza u origen étnico',
  ], // option of the race question
  preferNotSay: ['I prefer not to say', 'Prefiero no decirlo'], // option of the race question
  familyRoviviTitle: ['Family Rovivi History', 'Historial de salud familiar'], // heading of the family-health page
  provideBestCareFamilyHistory: [
    "In order to provide the best care, it's important for us to know your family's health history. If you are unsure about your biological family's health history, you can skip this section.",
    'Para darle la mejor atención, es importante que conozcamos el historial de salud de su familia. Si no conoce bien el historial de salud de su familia biológica, puede omitir esta sección.',
  ], // description of the family-health page where the page may be skipped
  fatherAge: ["Father's age (or age at death)", 'Edad del padre (o edad al fallecer)'], // number question of the father section
  motherAge: ["Mother's age (or age at death)", 'Edad de la madre (o edad al fallecer)'], // number question of the mother section
  addSibling: ['Add additional sibling', 'Agregar otro hermano o hermana'], // add button of the siblings list
  siblingAge: ["Sibling's age (or age at death)", 'Edad del hermano o de la hermana (o edad al fallecer)'], // number field of each sibling entry
  fatherDeceased: ['My biological father is deceased', 'Mi padre biológico ya falleció'], // checkbox of the father section
  motherDeceased: ['My biological mother is deceased', 'Mi madre biológica ya falleció'], // checkbox of the mother section
  siblingDeceased: [
    'My biological sibling is deceased',
    'Mi hermano biológico o mi hermana biológica ya falleció',
  ], // checkbox of each sibling entry
  doYouHaveSiblings: ['Do you have any biological siblings?', '¿Tiene hermanos o hermanas biológicos?'], // yes/no question
  listMedProblems: [
    "Please provide a list of this family member's medical problems:",
    'Haga una lista de los problemas médicos de este familiar:',
  ], // text area of the father, the mother and each sibling entry
  raceEthnicityOptional: [
    'If you prefer not to answer, or you feel your race or ethnicity is not represented, please leave these questions blank.',
    'Si prefiere no responder, o si siente que su raza u origen étnico no está representado, deje estas preguntas en blanco.',
  ], // description of the ancestry section
  yourEthnicity: [
    'Do you consider yourself Hispanic or Latino?',
    '¿Se considera de origen hispano o latino?',
  ], // yes/no question of the ancestry section
  yourRaces: [
    'What race or races do you consider yourself to be?',
    '¿De qué raza o razas te consideras? Puedes seleccionar una o más.',
  ], // race checklist of the ancestry section
  selectOneOrMore: ['You may select one or more.', ''], // help text of the race checklist
  descriptionForPacificIslanderRace: [
    '(e.g. Guamanian or Chamorro, Samoan)',
    '(p. ej., guameña o chamorra, samoana)',
  ], // description of the option pacificIslander
  descriptionForAsianRace: [
    '(e.g. Asian Indian, Chinese, Filipino, Japanese, Korean, Vietnamese, Other Asian)',
    '(p. ej., india asiática, china, filipina, japonesa, coreana, vietnamita, otra asiática)',
  ], // description of the option asian
  descriptionForYourEthnicity: [
    '(e.g. Mexican, Mexican American, Chicano/a, Puerto Rican, Cuban, or another Hispanic, Latino/a or Spanish origin)',
    '(p. ej., origen mexicano, mexicano-estadounidense, chicano, puertorriqueño, cubano u otro origen hispano, latino o español)',
  ], // help text of yourEthnicity
  autoimmuneDiseaseWithExamples: [
    'Autoimmune disease (e.g., lupus, rheumatoid arthritis)',
    'Enfermedad autoinmune (p. ej. enfermedad del tiroides, artritis reumatoide)',
  ], // option of the family-conditions checklist
  haveFamilyHistoryOfTheFollowingConditions: [
    'Do you have a family history of any of the following conditions?',
    '¿Tiene antecedentes familiares de alguna de las siguientes afecciones?',
  ], // family-conditions checklist
  provideBestCareFamilyHistoryUnskippable: [
    'In order to provide the best care, it’s important for us to know your family’s health history.',
    'Para darle la mejor atención, es importante que conozcamos el historial de salud de su familia.',
  ],
  mustAddAtLeastOneOptionOrSelectNoneOfTheAbove: [
    'You must either add at least one option or select "None of the above".',
    'Debe agregar al menos una opción o seleccionar “Ninguna de las anteriores”.',
  ],
})

export const roviviProfile2 = catalog({
  surgeries: ['Surgeries', 'Cirugías'], // heading of the surgeries page
  haveUndergoneSurgeriesTwentyYears: [
    'Have you undergone any surgeries in the last 20 years?',
    '¿Ha tenido alguna cirugía en los últimos 20 años?',
  ], // yes/no question
  surgeryNameDescription: ['Surgery name or short description', 'Nombre o descripción breve de la cirugía'], // text field of each surgery entry
  whatYearSurgery: ['What year was this surgery?', '¿En qué año fue esta cirugía?'], // number field (the year) of each surgery entry
  hadFollowingSurgeries: ['Have you had any of the following surgeries?', ''], // checklist of the surgeries below
  addSurgery: ['Add additional surgery', 'Agregar otra cirugía'], // add button of the surgeries list
  heartSurgery: ['Heart surgery', 'Cirugía del corazón'], // option of hadFollowingSurgeries
  gallbladderRemoval: ['Gallbladder removal', 'Extirpación de la vesícula'], // option of hadFollowingSurgeries
  gastricBypass: ['Gastric bypass', 'Bypass gástrico'], // option of hadFollowingSurgeries
  lapBandSurgery: ['Lap band surgery', 'Cirugía de banda gástrica'], // option of hadFollowingSurgeries
  pancreasSurgery: ['Pancreas surgery', 'Cirugía del páncreas'], // option of hadFollowingSurgeries
  sleeveGastrectomy: ['Sleeve gastrectomy', 'Manga gástrica'], // option of hadFollowingSurgeries
  otherInPastyear: ['Other (in past year)', 'Otra (en el último año)'], // option of hadFollowingSurgeries
})

export const roviviProfile3 = catalog({
  allergies: ['Allergies', 'Alergias'], // heading of the allergies page
  haveAllergiesFoods: [
    'Do you have allergies or intolerances to any foods?',
    '¿Tiene alergia o intolerancia a algún alimento?',
  ], // yes/no question
  haveAllergiesMedications: [
    'Do you have allergies or intolerances to any medications?',
    '¿Tiene alergia o intolerancia a algún medicamento?',
  ], // yes/no question
  foodAllergy: ['Food Allergy or Intolerance', 'Alergia o intolerancia a un alimento'], // text field (the food) of each food-allergy entry
  exBanana: ['ex. Banana', 'p. ej., banana'], // placeholder of foodAllergy
  foodAllergyReaction: ['What is your reaction to this food?', '¿Qué reacción le causa este alimento?'], // text field (the reaction) of each food-allergy entry
  exTongueSwelling: ['ex. tongue swelling', 'p. ej., hinchazón de la lengua'], // placeholder of foodAllergyReaction
  addFoodAllergy: ['Add additional food allergy', 'Agregar otra alergia a alimentos'], // add button of the food-allergy list
  medAllergy: ['Medication Allergy or Intolerance', 'Alergia o intolerancia a un medicamento'], // text field (the medication) of each medication-allergy entry
  exTylenol: ['ex. Tylenol', 'p. ej., Tylenol'], // placeholder of medAllergy
  medicationAllergyReaction: [
    'What is your reaction to this medication?',
    '¿Qué reacción le causa este medicamento?',
  ], // text field (the reaction) of each medication-allergy entry
  exHives: ['ex. hives', 'p. ej., ronchas'], // placeholder of the reaction field of each medication-allergy entry
  addMedAllergy: ['Add additional medication allergy', 'Agregar otra alergia a medicamentos'], // add button of the medication-allergy list
})

export const roviviProfile4 = catalog({
  medications: ['Medications', 'Medicamentos'], // heading of the medications page
  pleaseListMeds: [
    'Please list all medications you are currently taking, including dosage and frequency. They can be prescription, over–the–counter, herbals, vitamins or supplements.',
    'Haga una lista de todos los medicamentos que usa actualmente, con la dosis y la frecuencia. Pueden ser medicamentos con o sin receta, hierbas, vitaminas o suplementos.',
  ], // description of the medications page
  haveMedications: [
    'Do you have any medications to report?',
    '¿Tiene algún medicamento para incluir en la lista?',
  ], // yes/no question
  fullMedName: ['Full Medication Name', 'Nombre completo del medicamento'], // text field of each medication entry
  exMetformin: ['ex. Metformin IR', 'p. ej., metformina IR'], // placeholder of fullMedName
  strength: ['Strength', 'Cuánto dice el frasco'], // text field of each medication entry
  ex500mg: ['ex. 500mg', 'p. ej., 500 mg'], // placeholder of strength
  doseAndFrequency: [
    'Dose AND Frequency (including time of day)',
    'Dosis Y frecuencia (incluya en qué momento del día)',
  ], // text field of each medication entry
  ex1TabAm: [
    'ex: 1 tab in morning, 2 tabs with dinner',
    'p. ej., 1 tableta en la mañana, 2 tabletas con la cena',
  ], // placeholder of doseAndFrequency
  addMedication: ['Add additional medication', 'Agregar otro medicamento'], // add button of the medication list
})

export const roviviProfile5 = catalog({
  providerContactInformation: ['Provider Contact Information', 'Información de contacto del médico'], // heading of the provider page
  pcpDefinition: [
    'A primary care provider (PCP) is a health care professional who practices general medicine and is the person you see for routine checkups or non-emergency medical care.',
    'Un proveedor de atención primaria (PCP, por sus siglas en inglés) es un profesional de la salud que ejerce la medicina general. Es la persona a la que usted acude para chequeos de rutina o para atención médica que no es de emergencia.',
  ], // description of the provider page
  havePcp: ['Do you have a Primary Care Provider?', '¿Tiene un proveedor de atención primaria?'], // yes/no question on the provider
  yourProvidersInfo: ["Your Provider's Information", 'Información de su médico'], // heading of the provider-details section
  findYourPcp: ['Find your Primary Care Provider', 'Busque a su proveedor de atención primaria'], // label of the provider search
  enterProviderZip: ['Enter Provider Postal Code', 'Ingrese el código postal del médico'], // placeholder of the provider postal-code field
  searchWithin: ['Search within 25 miles of {postalCode}', 'Buscar a menos de 25 millas de {postalCode}'],
  enterProvider: ['Enter Provider Name', 'Ingrese el nombre del médico'], // placeholder of the provider-name input
  addProviderDetailsManually: ['Add Provider details manually', 'Agregar manualmente los datos del médico'], // prompt to enter the provider by hand instead of searching
  specialty: ['Specialty', 'Especialidad'], // label of the provider's specialty choice
  cardiologist: ['Cardiologist', 'Cardiología'], // option of specialty
  endocrinologist: ['Endocrinologist', 'Endocrinología'], // option of specialty
  internist: ['Internist', 'Medicina interna'], // option of specialty
  oncologist: ['Oncologist', 'Oncología'], // option of specialty
  pcp: ['Primary Care Physician', 'Atención primaria'], // option of specialty
  faxNumberNoticeInstruction: [
    'Please enter the fax number of your Primary Care Provider or Specialist so that Zelto can update them on your progress and medication changes. If you do not enter a fax number, you will be marked as opted out of information sharing.',
    'Ingrese el número de fax de su proveedor de atención primaria o especialista para que Zelto pueda informar a ese profesional de cómo avanza usted y de los cambios en sus medicamentos. Si no ingresa un número de fax, quedará registrado que usted optó por no compartir información.',
  ], // text of a warning callout beside the provider's fax field
  faxNumberAsteriskText: [
    "*If you don't know your provider’s fax number now, but would like your provider updated, you can email the information to your Enrollment Advisor",
    '*Si ahora no sabe el número de fax de su médico, pero quiere que informemos a ese profesional, puede enviar el número por correo electrónico a su asesor de inscripción',
  ], // help text of the fax field
  havePcpDiabetes: [
    'Do you have a provider that manages your diabetes?',
    '¿Tiene un proveedor de atención médica que trate su diabetes?',
  ], // yes/no question on the provider
})

export const roviviProfile6 = catalog({
  lifestyle: ['Alcohol & Tobacco Use', 'Estilo de vida'], // heading of the alcohol and tobacco page
  alcoholFrequency: [
    'How often do you drink alcohol on average?',
    'En promedio, ¿con qué frecuencia toma alcohol?',
  ], // single-choice question on alcohol
  lessOneDrink: ['Less than 1 drink per day', 'Menos de 1 bebida alcohólica al día'], // option of alcoholFrequency
  oneDrink: ['I consume 1 drink or less per day', 'Tomo 1 bebida alcohólica o menos al día'], // option of alcoholFrequency
  twoDrinks: ['I consume 2 drinks per day', 'Tomo 2 bebidas alcohólicas al día'], // option of alcoholFrequency
  moreThanTwoDrinks: ['I consume more than 2 drinks per day', 'Tomo más de 2 bebidas alcohólicas al día'], // option of alcoholFrequency
  noAlcohol: ['I do not consume alcohol', 'No tomo alcohol'], // option of alcoholFrequency
  tobaccoFrequency: [
    'How often do you smoke or consume tobacco?',
    '¿Con qué frecuencia fuma o consume tabaco?',
  ], // single-choice question on tobacco
  smokeDaily: [
    'I smoke or use other tobacco about every day',
    'Fumo o consumo otro tipo de tabaco todos los días o casi todos',
  ], // option of tobaccoFrequency
  smokeOccasionally: ['I smoke or use tobacco occasionally', 'Fumo o consumo tabaco de vez en cuando'], // option of tobaccoFrequency
  pastSmoker: [
    'I used to smoke or use tobacco but quit completely',
    'Antes fumaba o consumía tabaco, pero lo dejé por completo',
  ], // option of tobaccoFrequency
  neverSmoked: ['I have never smoked or used tobacco', 'Nunca he fumado ni consumido tabaco'], // option of tobaccoFrequency
  whatIsYourOccupation: ['What is your current occupation?', '¿Cuál es su ocupación actual?'], // question on the occupation
  liveWith: [
    'Who, if anyone, lives with you at home?',
    '¿Quién vive con usted en su casa, si vive con alguien?',
  ], // question on the household
  foodDiet: ['Foods & Diet', 'Alimentos y dieta'], // heading of the diet questions
  onMedicalDiet: [
    'Do you follow a medically supervised or medically prescribed diet?',
    '¿Sigue una dieta con supervisión médica o por indicación médica?',
  ], // question on a prescribed diet
  moreDetails: ['Please provide more details', 'Dé más detalles'],
})

export const roviviProfile7 = catalog({
  glucoseMeterHeader: ['Glucose Meter Benefit', 'Beneficio de medidor de glucosa'], // heading of the glucose-meter benefit section
  meterQuestionText: [
    `Are you using a OneTouch glucose meter provided through your ${PHARMACY_CHAIN} Pharmacy benefit?`,
    `¿Usa un medidor de glucosa OneTouch que recibió con su beneficio de farmacia de ${PHARMACY_CHAIN}?`,
  ],
  hasMeterLabel: ['Great!', '¡Muy bien!'], // title of the callout shown for the answer yes
  hasMeterMessage: [
    `${METER_EMPLOYER} patients will continue to use a OneTouch glucose meter and refill glucose strips through their ${PHARMACY_BENEFIT} prescription drug benefit.`,
    `Los pacientes de ${METER_EMPLOYER} seguirán usando un medidor de glucosa OneTouch y obteniendo sus tiras de glucosa por medio de su beneficio de medicamentos recetados de ${PHARMACY_BENEFIT}.`,
  ], // text of the callout shown for the answer yes
  noOrUnsureMeterLabel: ['No problem', 'No hay problema'], // title of the callout shown for the answers no and not sure
  noOrUnsureMeterDescription: [
    `To register for a free glucose meter through your ${PHARMACY_BENEFIT} prescription drug benefit, please call ${METER_REGISTRATION_PHONE} or visit <a>${METER_BENEFIT_ADDRESS}</a>.`,
    `Para registrarse y recibir un medidor de glucosa gratuito con su beneficio de medicamentos recetados de ${PHARMACY_BENEFIT}, llame al ${METER_REGISTRATION_PHONE} o visite <a>${METER_BENEFIT_ADDRESS}</a>.`,
  ],
  noOrUnsureMeterMessage: [
    `To register for a free glucose meter through your ${PHARMACY_BENEFIT} prescription drug benefit, please call ${METER_REGISTRATION_PHONE} or visit <l>${METER_BENEFIT_ADDRESS}</l>.`,
    `Para registrarse y recibir un medidor de glucosa gratuito con su beneficio de medicamentos recetados de ${PHARMACY_BENEFIT}, llame al ${METER_REGISTRATION_PHONE} o visite <l>${METER_BENEFIT_ADDRESS}</l>.`,
  ], // the same callout text for renderers that supply an l link handler
  preferredPharmacy: ['Preferred Pharmacy', 'Farmacia preferida'], // heading of the preferred-pharmacy section
  preferredPharmacyDetails: [
    'Please enter your preferred pharmacy details, where Zelto can send glucose strip prescriptions.',
    'Ingrese los datos de su farmacia preferida. Zelto puede enviar allí las recetas de tiras de glucosa.',
  ], // description of the preferred-pharmacy section
})

export const roviviProfile8 = catalog({
  additionalInformation: ['Additional Information', 'Información adicional'], // heading of the last page of the form
  additionalInformationDetails: [
    "Please list anything else you'd like the Zelto medical provider to know before your visit.",
    'Escriba cualquier otra cosa que quiera decirle al proveedor de atención médica de Zelto antes de la visita.',
  ], // label of the text area on the last page
  roviviProfileComplete: ['Rovivi Profile Complete!', '¡Perfil de salud completo!'], // heading of the completion page
  onlySubmitOnceWarning: [
    'For safety reasons, we cannot allow you to resubmit medical responses. Please be sure your information is correct before submitting.',
    'Por motivos de seguridad, sus respuestas médicas solo se pueden enviar una vez. Asegúrese de que su información sea correcta antes de enviarla.',
  ], // text of the warning callout on the last page, before the submit button
  pleaseNote: ['Please note:', 'Tenga en cuenta:'], // title of that warning callout
  thanksForSubmittingYourInfoYouMayContinueYourEnrollment: [
    'Thanks for submitting your info. \nYou may continue your enrollment.',
    'Gracias por enviar su información. \nPuede continuar con su inscripción.',
  ], // text of the completion page
})

const provider = textsOf(roviviProfile5)

/** The texts on the provider under newer ids: schemas name either. */
export const physicianSearch = catalog({
  ...textsOf(roviviProfile1, 'yourRoviviProfile'),
  providerContact: provider.providerContactInformation,
  providerContactDescription: provider.pcpDefinition,
  doYouHavePCP: provider.havePcp,
  providerInfo: provider.yourProvidersInfo,
  findPrimaryCareProvider: provider.findYourPcp,
  searchProviderText: provider.searchWithin,
  postalCodeInputPlaceholder: provider.enterProviderZip,
  providerNameInputPlaceholder: provider.enterProvider,
  manuallyAddDetails: ['+ Add provider details manually', '+ Agregar manualmente los datos del médico'], // label of the button for adding the provider's details by hand
  noProvidersFound: ['No providers were found', 'No se encontraron médicos'], // text of PhysicianSearchField in place of the result list
})
