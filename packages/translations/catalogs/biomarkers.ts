import { catalog } from '../catalog'

export const biomarkers = catalog({
  glucose: ['Blood Glucose', 'Glucosa en sangre'],
  ketones: ['Ketones', 'Cetonas'],
  bloodPressure: ['Blood Pressure', 'Presión arterial'],
  HI: ['HI', 'HI'],
  LO: ['LO', 'LO'],
  'mg/dl': ['mg/dl', 'mg/dl'],
  'mmol/L': ['mmol/L', 'mmol/L'],
  lbs: ['lbs', 'lb'],
  'mm Hg': ['mm Hg', 'mm Hg'],
  timeOfMeasurementLabel: ['Time Measured', 'Hora de la medición'],
  meterIssues: ['Issues with syncing your meter?', '¿Tiene problemas para sincronizar su medidor?'],
  supportArticleViewLink: ['Open support article', 'Abrir el artículo de ayuda'],

  previousReadingNeedsAttention: ['Previous reading needs attention', ''],
  leaveScreenTitle: ['Leave this screen?', ''],
  leaveScreenWarning: [
    'Do you want to leave this screen and go to the Support Center? Any data you have entered will be lost',
    '',
  ],
  leaveScreenOk: ['OK', ''],
  leaveScreenCancel: ['Cancel', ''],

  readingType: ['Reading Type', 'Tipo de lectura'],
  fasting: ['Fasting', 'Ayuno'],
  glucoseFastingDescription: [
    'Glucose values taken at least 8 hours after last caloric intake (food or drink)',
    'Valores de glucosa medidos al menos 8 horas después de haber consumido calorías por última vez (alimentos o bebidas)',
  ],
  preMeal: ['Before Meal', 'Antes de comer'],
  glucosePreMealDescription: [
    'Glucose values taken just before meal (ideally within 30 minutes prior to eating)',
    'Valores de glucosa medidos justo antes de comer (lo ideal es dentro de los 30 minutos previos)',
  ],
  afterMeal: ['After meal', 'Después de comer'],
  glucoseAfterMealDescription: [
    'Glucose values taken after meal (may include bedtime values)',
    'Valores de glucosa medidos después de comer (pueden incluir los valores de la hora de acostarse)',
  ],
  glucoseReadingInstructions: [
    "If your glucometer reads 'HI' enter {MAX_GLUCOSE_VALUE}.\nIf it reads 'LO' enter {MIN_GLUCOSE_VALUE}.",
    'Si su glucómetro indica “HI”, ingrese {MAX_GLUCOSE_VALUE}.\nSi indica “LO”, ingrese {MIN_GLUCOSE_VALUE}.',
  ],
  measurementTypeRequired: ['Please choose a Reading Type', 'Elija un tipo de lectura'],
  validGlucosePrompt: [
    'Please enter a valid blood glucose reading.',
    'Ingrese una lectura válida de glucosa en sangre.',
  ],
  mmolGlucosePrompt: [
    "Please don't round. If your meter shows {mmol} mmol/L, enter {mgdl} mg/dl.",
    'No redondee el valor. Si su medidor indica {mmol} mmol/L, ingrese {mgdl} mg/dl.',
  ],
  ketonesOrMmolGlucosePrompt: [
    'If {mmol} is your ketones, log it under Ketones. If your meter shows a glucose of {mmol} mmol/L, enter {mgdl} mg/dl.',
    'Si {mmol} es el valor de sus cetonas, regístrelo en “Cetonas”. Si su medidor indica una glucosa de {mmol} mmol/L, ingrese {mgdl} mg/dl.',
  ],
  ketonesInGlucoseFormPrompt: [
    'If {mmol} is your ketones, log it under Ketones.',
    'Si {mmol} es el valor de sus cetonas, regístrelo en “Cetonas”.',
  ],
  wholeGlucosePrompt: ['Please enter a whole number in mg/dl', 'Ingrese un número entero en mg/dl'],
  glucoseTooHighPrompt: [
    'If your blood glucose reading is above {MAX_GLUCOSE_VALUE}, contact your Rovivi Coach immediately.',
    'Si su lectura de glucosa en sangre es superior a {MAX_GLUCOSE_VALUE}, comuníquese de inmediato con su Rovivi Coach.',
  ],
  confirmGlucose: ['Confirm Glucose', 'Confirme la glucosa'],
  glucoseConfirmationWarning: [
    'You entered a number under 20. Did you intend to enter that or did your meter say LO?',
    'Ingresó un número menor que 20. ¿Confirma que ese es el valor medido o que su medidor indicó LO?',
  ],
  glucoseReviseWarning: [
    'Please verify the reading, which should be above 20.',
    'Verifique la lectura; debe ser mayor que 20.',
  ],

  highKetoneInstructions: [
    'If your meter reads "HI" enter {MAX_KETONE_VALUE} and seek emergency care immediately. If it reads "LO" enter 0.',
    'Si su medidor indica “HI”, ingrese {MAX_KETONE_VALUE} y busque atención de emergencia de inmediato. Si indica “LO”, ingrese 0.',
  ],
  ketoneSupplyTitle: ['Need more supplies?', '¿Necesita más suministros?'],
  ketoneSupplyLink: ['Learn how to order more supplies', 'Vea cómo pedir más suministros'],
  validKetonesPrompt: ['Please enter a valid ketones value.', 'Ingrese un valor de cetonas válido.'],
  singleDecimalPrompt: [
    'Please enter only one decimal place, e.g. 0.5',
    'Ingrese un solo decimal, p. ej., 0.5',
  ],
  ketonesTooLowPrompt: [
    'Please enter valid ketones reading, i.e. a positive number.',
    'Ingrese una lectura de cetonas válida, es decir, un número positivo.',
  ],
  ketonesTooHighPrompt: [
    'Ketone values higher than {MAX_KETONE_VALUE} are very unusual. If you made a mistake please re-enter your value. If this is an actual value, please seek emergency care immediately.',
    'Los valores de cetonas superiores a {MAX_KETONE_VALUE} son muy poco comunes. Si se equivocó, vuelva a ingresar el valor. Si el valor es real, busque atención de emergencia de inmediato.',
  ],
  confirmKetones: ['Confirm Ketones', 'Confirme las cetonas'],
  highKetonesConfirmationWarning: [
    'Ketone readings greater than {WARNING_KETONE_VALUE} are abnormally high. Please confirm this is correct.',
    'Las lecturas de cetonas superiores a {WARNING_KETONE_VALUE} son anormalmente altas. Si el valor es correcto, toque “Aceptar” y después “Guardar” otra vez.',
  ],
  abnormalKetonesConfirmationWarning: [
    '{ketone_value} is much {modifier} than your last reading of {previous_ketone_value}. Please confirm this is correct.',
    '{ketone_value} es mucho {modifier} que su última lectura de {previous_ketone_value}. Si el valor es correcto, toque “Aceptar” y después “Guardar” otra vez.',
  ],
  abnormalKetonesLess: ['less', 'menor'],
  abnormalKetonesGreater: ['greater', 'mayor'],

  scaleIssues: ['Scale not recording automatically?', '¿La báscula no registra su peso automáticamente?'],
  troubleshootingViewLink: [
    'Visit our troubleshooting guide',
    'Consulte nuestra guía de solución de problemas',
  ],
  validWeightPrompt: ['Please enter a valid weight', 'Ingrese un peso válido'],
  validWeightBetweenPrompt: [
    'Please enter a valid weight between {MIN_WEIGHT} and {MAX_WEIGHT} lbs.',
    'Ingrese un peso válido entre {MIN_WEIGHT} y {MAX_WEIGHT} libras.',
  ],
  confirmWeight: ['Confirm Weight', 'Confirme el peso'],
  weightConfirmationWarning: [
    'The weight you entered is significantly different from your last entry of {latestWeight}. Please check this value and submit again if it is correct.',
    'El peso que ingresó es muy diferente del último que registró: {latestWeight}. Revise el valor. Si es correcto, toque “Aceptar” y después “Guardar” otra vez.',
  ],

  over: ['over', 'sobre'],
  systolicPressure: ['Systolic (top) blood pressure', 'Presión arterial sistólica (el número de arriba)'],
  diastolicPressure: [
    'Diastolic (bottom) blood pressure',
    'Presión arterial diastólica (el número de abajo)',
  ],
  cuffIssues: ['Having issues with your cuff?', '¿Tiene problemas con el brazalete para medir la presión?'],
  validBloodPressurePrompt: ['Please enter a valid blood pressure', 'Ingrese una presión arterial válida'],
  validBloodPressureTopBetweenPrompt: [
    'Please enter a valid systolic (top) pressure (usually between {MIN_SYSTOLIC_BP_VALUE} and {MAX_SYSTOLIC_BP_VALUE}).',
    'Ingrese una presión sistólica (el número de arriba) válida, normalmente entre {MIN_SYSTOLIC_BP_VALUE} y {MAX_SYSTOLIC_BP_VALUE}.',
  ],
  validBloodPressureBottomBetweenPrompt: [
    'Please enter a valid diastolic (bottom) pressure (usually between {MIN_DIASTOLIC_BP_VALUE} and {MAX_DIASTOLIC_BP_VALUE}).',
    'Ingrese una presión diastólica (el número de abajo) válida, normalmente entre {MIN_DIASTOLIC_BP_VALUE} y {MAX_DIASTOLIC_BP_VALUE}.',
  ],

  weightSubmitSuccess: ['Weight submitted successfully.', 'Su peso se envió correctamente.'],
  glucoseSubmitSuccess: ['Glucose submitted successfully.', 'Su glucosa se envió correctamente.'],
  ketonesSubmitSuccess: ['Ketones submitted successfully.', 'Sus cetonas se enviaron correctamente.'],
  bloodPressureSubmitSuccess: [
    'Blood pressure submitted successfully.',
    'Su presión arterial se envió correctamente.',
  ],
  symptomsSubmitSuccess: ['Daily log submitted successfully.', 'Su registro diario se envió correctamente.'],
  biometricsSubmitSuccess: [
    'Biometrics submitted successfully.',
    'Sus mediciones se enviaron correctamente.',
  ],
  readingSubmitError: ['Failed to submit reading', 'No se pudo enviar la lectura'],

  glucoseReflectionHeader: [
    'Thanks for reflecting\non your meal',
    'Gracias por reflexionar\nsobre su comida',
  ],
  glucoseReflectionNutritionGuide: [
    'Check out the nutrition guides below to learn more.',
    'Consulte las guías de nutrición que aparecen abajo para aprender más.',
  ],
  glucoseChatPartOne: ['Chat with your health coach', 'Escriba a su coach de salud'],
  glucoseChatPartTwo: [
    " about any foods you're not sure about.",
    ' sobre cualquier alimento que le genere dudas.',
  ],
  ketonesReflectonHeader: ['Understand Your Ketones', 'Entienda sus cetonas'],
  reflectionDataMissing: ['No reflection data was provided. Please try again later.', ''],
  // The guides themselves are in English.
  guideCarbs: ['Understanding 30 grams of Carbs on Zelto', ''],
  guideProtein: ['Perfecting Your Protein', ''],
  guidePortions: ['Portion Sizes', ''],
})
