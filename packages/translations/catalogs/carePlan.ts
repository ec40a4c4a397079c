import { catalog } from '../catalog'

export const carePlan = catalog({
  carePlan: ['Care Plan', 'Plan de atención'],
  carePlanSubtitle: [
    'This is a personal plan of how you will be cared for on the Zelto treatment. Please note that this plan will change based on biomarker response and time in treatment.',
    '',
  ],

  carePlanMyPlan: ['My Plan', ''],
  carePlanCurrent: ['Current Plan', 'Plan actual'],
  planDiabetesManagement: ['Diabetes Management Clinical', ''],
  planDiabetesManagementNonClinical: ['Diabetes Management', ''],
  planReversal: ['Reversal', ''],
  noPlan: ['No Plan', ''],
  carePlanCoaching: ['Coaching', 'Coaching'],
  carePlanCoachingOffered: [
    'Your coach team will answer your questions, provide resources, and help you stay focused on your goals.',
    'Su equipo de coaches responderá sus preguntas, le dará recursos y le ayudará a no perder de vista sus metas.',
  ],
  carePlanNoCoaching: [
    'Please reach out to {supportEmailLink} to learn more about working with a Zelto provider and our health coaching options.',
    'Escriba a {supportEmailLink} para obtener más información sobre cómo trabajar con un proveedor de Zelto y sobre nuestras opciones de coaching de salud.',
  ],
  emailNotOpenedTitle: ['Could not open email', 'No se pudo abrir el correo electrónico'],
  emailNotOpened: [
    'We could not open this email address. Please try to email {supportEmail} directly',
    'No pudimos abrir esta dirección de correo electrónico. Escriba directamente a {supportEmail}',
  ],

  carePlanCareTeam: ['Care Team', ''],
  permanentClinician: ['Primary Provider', ''],
  coveringClinician: ['Covering Provider', ''],
  permanentCoach: ['Primary Coach', ''],
  coveringCoach: ['Covering Coach', ''],
  permanentCoachExplanation: [
    'You will work with a team of coaches during your tenure at Zelto. Other coaches may take over from time to time for holidays and vacations. Your coach team will be up-to-speed on your care plan.',
    '',
  ],
  coveringCoachExplanation: [
    'You will be assigned a covering coach over the weekend or if your primary coach is on leave.',
    '',
  ],
  careTeamMemberNotAssigned: ['None at this time', ''],

  carePlanTracking: ['Tracking', ''],
  carePlanTrackingSubtitle: [
    'Your targets for tracking are initially set based on your incoming diagnosis and medications and will be adjusted based on your biomarker response, medications, time in the Zelto treatment, and weekly goals.',
    '',
  ],
  carePlanTrackingSubtitleNonClinical: [
    'Your targets for tracking are initially set based on your incoming diagnosis and care plan. These targets may be adjusted based on your biomarker response, time in the Zelto program, and your weekly goals.',
    '',
  ],
  carePlanGlucose: ['Glucose', 'Glucosa'],

  carePlanMacronutrients: ['Macronutrients', ''],
  carbTarget: ['Max {target}g total carbs per day', ''],
  noCarbTarget: ['Please contact your health coach to find out your carbohydrate target', ''],
  carbsOnReversal: [
    'Your max carbs will be personalized based on your recent glucose and ketone values, dietary preferences and long-term health goals.',
    '',
  ],
  carbsOnOtherPlans: ['Choose unprocessed, whole foods without added sugar when possible.', ''],
  proteinTarget: ['Max {target}oz total protein per day', ''],
  noProteinTarget: ['Please contact your health coach to find out your protein target', ''],
  proteinOnReversal: [
    'Your protein target is initially based on height and sex and can be adjusted based on your blood ketones, activity level, and personal preferences.',
    '',
  ],
  proteinOnOtherPlans: ['Make sure to include a healthy source of protein with every meal.', ''],
  fatOnReversal: ['Add enough fat to each meal to feel satisfied', ''],
  fatOnOtherPlans: ['Choose healthy fats as part of your meals.', ''],

  carePlanMedications: ['Medications', ''],
  noMedications: ['No medications.', ''],
  medicationDose: ['Dose', 'Dosis'],
  medicationFrequency: ['Frequency', 'Frecuencia'],
  medicationInstructions: ['Dosage Instructions', 'Instrucciones de la dosis'],
  carePlanChangeMedicationHelper: [
    'Check to make sure your medication list is accurate, including doses and instructions. If something is not correct, please reach out to your coach. Note: this list does not include any supplements you are taking.',
    'Revise que su lista de medicamentos sea correcta, incluidas las dosis y las instrucciones. Si algo no es correcto, comuníquese con su coach. Nota: esta lista no incluye los suplementos que esté tomando.',
  ],
  carePlanChangeMedicationCalloutButton: ['Message coach', 'Escribir al coach'],
  carePlanChangeMedicationPrefill: [
    'My medications in the Zelto app are not up-to-date.',
    'Mi lista de medicamentos en la aplicación de Zelto no está actualizada.',
  ],
})
