/*
 * Supplies the wording of a patient's care plan: the plan's name, coaching, the care team,
 * tracking targets, food targets and medications. Several topics come in variants, and the code
 * that shows them has to pick one: clinical or non-clinical, reversal or another plan, a target
 * that is known or one that is not. The result of `catalog` is exported as one object, so the
 * variants sit side by side under separate keys, and nothing here chooses between them. Words in
 * braces are slots that stay in the text until a value is put in, and both languages of a pair use
 * the same slot names.
 */
import { catalog } from '../catalog'

/**
 * The unit is part of the sentence, so `{target}` must be a bare number already in grams for carbs
 * and in ounces for protein; Spanish keeps ounces too. With 30, `carbTarget` reads "Max 30g total
 * carbs per day" and "Máximo 30 g de carbohidratos en total al día". Without a number,
 * `noCarbTarget` and `noProteinTarget` have no slot to fill. The non-clinical tracking subtitle
 * leaves out medications, so the two subtitles can't stand in for each other. `{supportEmailLink}`
 * and `{supportEmail}` are different slots. `carePlanChangeMedicationPrefill` speaks as the
 * patient, unlike the texts around it that address the patient.
 */
export const carePlan = catalog({
  carePlan: ['Care Plan', 'Plan de atención'],
  carePlanSubtitle: [
    'This is a personal plan of how you will be cared for on the Zelto treatment. Please note that this plan will change based on biomarker response and time in treatment.',
    'Este plan dice cómo será su atención en el tratamiento de Zelto. El plan cambiará según sus lecturas y el tiempo que lleve en el tratamiento.',
  ],

  carePlanMyPlan: ['My Plan', 'Mi plan'],
  carePlanCurrent: ['Current Plan', 'Plan actual'],
  planDiabetesManagement: ['Diabetes Management Clinical', 'Manejo de la diabetes con atención médica'],
  planDiabetesManagementNonClinical: ['Diabetes Management', 'Manejo de la diabetes'],
  planReversal: ['Reversal', 'Revertir la diabetes'],
  noPlan: ['No Plan', 'Sin plan'],
  carePlanCoaching: ['Coaching', 'Coaching'],
  carePlanCoachingOffered: [
    'Your coach team will answer your questions, provide resources, and help you stay focused on your goals.',
    'Su equipo de coaches responderá sus preguntas, le dará recursos y le ayudará a no perder de vista sus metas.',
  ],
  carePlanNoCoaching: [
    'Please reach out to {supportEmailLink} to learn more about working with a Zelto provider and our health coaching options.',
    'Escriba a {supportEmailLink} para obtener más información sobre cómo trabajar con un proveedor médico de Zelto y sobre nuestras opciones de coaching de salud.',
  ],
  emailNotOpenedTitle: ['Could not open email', 'No se pudo abrir el correo electrónico'],
  emailNotOpened: [
    'We could not open this email address. Please try to email {supportEmail} directly',
    'No pudimos abrir esta dirección de correo electrónico. Escriba directamente a {supportEmail}',
  ],

  carePlanCareTeam: ['Care Team', 'Equipo de atención'],
  permanentClinician: ['Primary Provider', 'Proveedor médico principal'],
  coveringClinician: ['Covering Provider', 'Proveedor médico suplente'],
  permanentCoach: ['Primary Coach', 'Coach principal'],
  coveringCoach: ['Covering Coach', 'Coach suplente'],
  permanentCoachExplanation: [
    'You will work with a team of coaches during your tenure at Zelto. Other coaches may take over from time to time for holidays and vacations. Your coach team will be up-to-speed on your care plan.',
    'En Zelto le atiende un equipo de coaches. En días festivos y vacaciones puede atenderle otro coach. Todo el equipo conoce su plan de atención.',
  ],
  coveringCoachExplanation: [
    'You will be assigned a covering coach over the weekend or if your primary coach is on leave.',
    'Un coach suplente le atiende los fines de semana o cuando su coach principal no está.',
  ],
  careTeamMemberNotAssigned: ['None at this time', 'Nadie por ahora'],

  carePlanTracking: ['Tracking', 'Seguimiento'],
  carePlanTrackingSubtitle: [
    'Your targets for tracking are initially set based on your incoming diagnosis and medications and will be adjusted based on your biomarker response, medications, time in the Zelto treatment, and weekly goals.',
    'Al principio, lo que debe medir depende de su diagnóstico y de sus medicamentos. Después lo ajustaremos según sus lecturas, sus medicamentos, sus metas semanales y el tiempo que lleve en el tratamiento de Zelto.',
  ],
  carePlanTrackingSubtitleNonClinical: [
    'Your targets for tracking are initially set based on your incoming diagnosis and care plan. These targets may be adjusted based on your biomarker response, time in the Zelto program, and your weekly goals.',
    'Al principio, lo que debe medir depende de su diagnóstico y de su plan de atención. Después podemos ajustarlo según sus lecturas, sus metas semanales y el tiempo que lleve en el programa de Zelto.',
  ],
  carePlanGlucose: ['Glucose', 'Glucosa'],

  carePlanMacronutrients: ['Macronutrients', 'Alimentación'],
  carbTarget: ['Max {target}g total carbs per day', 'Máximo {target} g de carbohidratos en total al día'],
  noCarbTarget: [
    'Please contact your health coach to find out your carbohydrate target',
    'Pregúntele a su coach de salud cuántos carbohidratos puede comer al día',
  ],
  carbsOnReversal: [
    'Your max carbs will be personalized based on your recent glucose and ketone values, dietary preferences and long-term health goals.',
    'Su máximo de carbohidratos se adapta a sus lecturas recientes de glucosa y cetonas, a lo que le gusta comer y a sus metas de salud a largo plazo.',
  ],
  carbsOnOtherPlans: [
    'Choose unprocessed, whole foods without added sugar when possible.',
    'Cuando pueda, elija alimentos naturales, sin procesar y sin azúcar añadida.',
  ],
  // The same word in lists of foods, `protein`, is English in both languages.
  carePlanProtein: ['Protein', 'Proteína'],
  proteinTarget: [
    'Max {target}oz total protein per day',
    'Máximo {target} onzas de proteína en total al día',
  ],
  noProteinTarget: [
    'Please contact your health coach to find out your protein target',
    'Pregúntele a su coach de salud cuánta proteína puede comer al día',
  ],
  proteinOnReversal: [
    'Your protein target is initially based on height and sex and can be adjusted based on your blood ketones, activity level, and personal preferences.',
    'Al principio, su cantidad de proteína depende de su estatura y su sexo. Después podemos ajustarla según sus cetonas en sangre, su actividad física y lo que le gusta comer.',
  ],
  proteinOnOtherPlans: [
    'Make sure to include a healthy source of protein with every meal.',
    'Incluya una fuente saludable de proteína en cada comida.',
  ],
  fatOnReversal: [
    'Add enough fat to each meal to feel satisfied',
    'Agregue suficiente grasa a cada comida para no quedarse con hambre',
  ],
  fatOnOtherPlans: [
    'Choose healthy fats as part of your meals.',
    'Elija grasas saludables para sus comidas.',
  ],

  carePlanMedications: ['Medications', 'Medicamentos'],
  noMedications: ['No medications.', 'Su lista no tiene ningún medicamento.'],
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
