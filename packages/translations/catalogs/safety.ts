import { catalog } from '../catalog'

// What to do about a worrying reading. A wrong word can hurt someone: let a clinician read every change.
export const safety = catalog({
  dmocUnder70Prompt: ['What to do for low glucose readings', 'Qué hacer si su lectura de glucosa es baja'],
  dmocUnder70Suggestion1: [
    'Have 4 glucose tabs or 4-6 ounces of a sugary drink, such as orange juice, apple juice or regular (not diet) soda.',
    'Mastique 4 tabletas de glucosa (no su medicina para la diabetes), o tome de 4 a 6 onzas de una bebida azucarada, como jugo de naranja, jugo de manzana o un refresco regular (no de dieta).',
  ],
  dmocUnder70Suggestion2: [
    'Recheck your blood glucose every 15 minutes and treat with sugar until your blood sugar has normalized and symptoms have resolved. Do not drive or operate machinery.',
    'Vuelva a medirse la glucosa en sangre cada 15 minutos y siga tomando azúcar hasta que su nivel de azúcar en la sangre se normalice y los síntomas desaparezcan. No maneje ni opere maquinaria.',
  ],
  dmocUnder70Suggestion3: [
    'Seek emergency care or call 911 if you are having difficulty getting your blood sugar to increase or you continue to have symptoms. Zelto is not able to help if this is an emergency. You can notify your health coach after you seek emergency care.',
    'Busque atención de emergencia o llame al 911 si tiene dificultad para subir su nivel de azúcar en la sangre o si sigue teniendo síntomas. Zelto no puede ayudarle en una emergencia. Puede avisar a su coach de salud después de buscar atención de emergencia.',
  ],

  lowGlucosePrompt: [
    'Did you have any symptoms, like shakiness, sweating, confusion, changes to your vision or a racing heart?',
    '¿Tiene o tuvo algún síntoma, como temblores, sudoración, confusión, cambios en la visión o latidos acelerados?',
  ],
  lowBGWithSymptomsPrompt: [
    'If this reflects your most recent glucose reading...',
    'Si esta es su lectura de glucosa más reciente...',
  ],
  lowBGWithSymptomsSuggestion1: [
    "<b>If you don't have symptoms and think this reading is abnormally low, try using the meter while the Zelto app is not open.</b>\nSometimes, taking readings on the meter while the Zelto app is open at the same time can cause abnormally low values.",
    '<b>Si no tiene síntomas y cree que esta lectura es anormalmente baja, intente usar el medidor con la aplicación de Zelto cerrada.</b>\nA veces, usar el medidor mientras la aplicación de Zelto está abierta puede dar valores anormalmente bajos.',
  ],
  lowBGWithSymptomsSuggestion2: [
    '<b>If you have symptoms, increase sugar intake and re-check every 15 mins until your blood sugar normalizes.</b>\nHave 4 glucose tabs or 4-6 ounces of a sugary drink, such as orange juice, apple juice or regular (not diet) soda. Do not drive or operate machinery until your symptoms have resolved.',
    '<b>Si tiene síntomas, tome más azúcar y vuelva a medirse cada 15 minutos hasta que su nivel de azúcar en la sangre se normalice.</b>\nMastique 4 tabletas de glucosa (no su medicina para la diabetes), o tome de 4 a 6 onzas de una bebida azucarada, como jugo de naranja, jugo de manzana o un refresco regular (no de dieta). No maneje ni opere maquinaria hasta que sus síntomas hayan desaparecido.',
  ],
  lowBGWithSymptomsSuggestion3: [
    '<b>Seek emergency care or call 911 if you are having difficulty increasing your blood sugar or have continuing symptoms.</b>\nZelto is not able to help if this is an emergency. You can notify your health coach after you seek emergency care.',
    '<b>Busque atención de emergencia o llame al 911 si tiene dificultad para subir su nivel de azúcar en la sangre o si sigue teniendo síntomas.</b>\nZelto no puede ayudarle en una emergencia. Puede avisar a su coach de salud después de buscar atención de emergencia.',
  ],
  dmoc70To90NoSymptomsPrompt: [
    'You’ve achieved a blood sugar in the normal range.',
    'Ha logrado un nivel de azúcar en la sangre dentro del rango normal.',
  ],
  dmoc70To90NoSymptomsSuggestion1: [
    'If you develop symptoms, test your glucose and log again for further instruction.',
    'Si empieza a sentir síntomas, mídase la glucosa y regístrela de nuevo para recibir más instrucciones.',
  ],
  nonDMOCUnder70NoSymptomsPrompt: [
    'Your blood sugar was on the low side, but you did not have symptoms.',
    'Su nivel de azúcar en la sangre estaba un poco bajo, pero usted no tuvo síntomas.',
  ],
  nonDMOCUnder70NoSymptomsSuggestion1: [
    'If you were planning on eating soon, go ahead. This should raise your blood sugar.',
    'Si pensaba comer pronto, hágalo. Eso debería subirle el azúcar en la sangre.',
  ],
  nonDMOCUnder70NoSymptomsSuggestion2: [
    'If you develop symptoms, test your glucose and log again for further instruction.',
    'Si empieza a sentir síntomas, mídase la glucosa y regístrela de nuevo para recibir más instrucciones.',
  ],

  whenThisHappens: ['When this happens...', 'Cuando esto ocurra...'],
  mostRecentGlucose: [
    'If this reflects your most recent glucose reading...',
    'Si esta es su lectura de glucosa más reciente...',
  ],
  retakeBiomarkers: [
    'Please wash your hands, recheck your blood glucose, and check ketones. Log these values in the Zelto app.',
    'Lávese las manos, vuelva a medirse la glucosa en sangre y mídase también las cetonas. Registre estos valores en la aplicación de Zelto.',
  ],
  bg200To300Prompt: [
    'Your blood glucose was above 200 mg/dL.',
    'Su glucosa en sangre estaba por encima de 200 mg/dL.',
  ],
  bg200To300Suggestion1: [
    'If you feel poorly and are nauseous or vomiting, log your symptoms in the app.',
    'Si se siente mal y tiene náuseas o vómitos, registre sus síntomas en la aplicación.',
  ],
  bg200To300Suggestion2: [
    'Test your ketones and log them in the app. If ketones are too high, you will receive further guidance.',
    'Mídase las cetonas y regístrelas en la aplicación. Si están demasiado altas, recibirá más indicaciones.',
  ],
  bg300To400Prompt: [
    'Your blood glucose was above 300 mg/dL.',
    'Su glucosa en sangre estaba por encima de 300 mg/dL.',
  ],
  waterAndMedicationSuggestion: [
    'Focus on hydrating with water and continue taking any medications as prescribed.',
    'Procure tomar bastante agua y siga tomando sus medicamentos tal como se los recetaron.',
  ],
  bg300To400Suggestion1: [
    'Message your coach if you had any significant change to your medications, food intake, physical activity, sleep, or stress level.',
    'Escriba a su coach si tuvo algún cambio importante en sus medicamentos, su alimentación, su actividad física, su sueño o su nivel de estrés.',
  ],
  bgOver400Prompt: [
    'Your blood glucose was above 400 mg/dL.',
    'Su glucosa en sangre estaba por encima de 400 mg/dL.',
  ],
  medicationSuggestion: [
    'Continue taking any medications as prescribed.',
    'Siga tomando sus medicamentos tal como se los recetaron.',
  ],
  bgOver400Suggestion1: [
    'If you are experiencing nausea, vomiting, abdominal pain, confusion, extreme fatigue, or are generally feeling unwell - or if your ketones are above 5.0 - please dial 911 or have someone take you to the nearest emergency room. You can notify your health coach after you seek emergency care.',
    'Si tiene náuseas, vómitos, dolor abdominal, confusión o cansancio extremo, si se siente mal en general o si sus cetonas están por encima de 5.0, llame al 911 o pida que alguien le lleve a la sala de emergencias más cercana. Puede avisar a su coach de salud después de buscar atención de emergencia.',
  ],

  highKetonesDescription: [
    'Your ketones were on the high side, which can be normal.',
    'Sus cetonas estaban un poco altas, lo cual puede ser normal.',
  ],
  highKetonesSuggestion1: [
    'If you experience nausea, vomiting, abdominal pain, extreme fatigue, lethargy or weakness, please seek urgent or emergency medical care, as your condition cannot be safely treated at home. Zelto is not able to help if this is an emergency. Please notify your health coach after you seek emergency care.',
    'Si tiene náuseas, vómitos, dolor abdominal, cansancio extremo, mucho sueño o debilidad, busque atención médica de urgencia o de emergencia: esto no se puede tratar en casa. Zelto no puede ayudarle en una emergencia. Avise a su coach de salud después de buscar atención de emergencia.',
  ],
  highKetonesSuggestion2: [
    'If you do not experience any symptoms, please drink 4 tall glasses of water over the following 2 hours. Then, please recheck your ketones and also check your glucose. Enter these readings into the app.',
    'Si no tiene ningún síntoma, beba 4 vasos grandes de agua durante las próximas 2 horas. Después, vuelva a medirse las cetonas y mídase también la glucosa. Ingrese estas lecturas en la aplicación.',
  ],
})
