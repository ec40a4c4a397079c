/*
 * Supplies the bilingual wording that introduces the programme: what it offers, the outcomes it
 * reports, four patient stories and a longer run of selling points. Each entry is a pair with the
 * English text first and the Spanish second, so the position inside the pair decides the language.
 * The exports share no texts with one another; wording that recurs, such as the button labels, is
 * written out again and has to be changed in each place. Placeholders in braces are spelled alike
 * in both languages, because the name is what ties the text to its argument.
 */
import { catalog } from '../../catalog'

// What the programme is, and what patients say of it.

export const aboutZelto = catalog({
  aboutZeltoPageTitle: ['Welcome!', '¡Le damos la bienvenida!'], // page title
  aboutZeltoPageTitlePersonalized: ['Welcome, {preferredName}!', '¡Le damos la bienvenida, {preferredName}!'], // personalized page title
  aboutZeltoMainTitle: ['Zelto is a different kind of treatment', 'Zelto es un tratamiento diferente'], // main title
  aboutZeltoMainDescription: [
    'Most treatments focus on the symptom of high blood sugar. Zelto focuses on the root cause to help restore your metabolic health.',
    'La mayoría de los tratamientos se enfocan en el síntoma: el nivel alto de azúcar en la sangre. Zelto se enfoca en la causa de fondo para ayudar a restaurar su salud metabólica.',
  ], // main body
  aboutZeltoStarterKitTitle: ['All the supplies you need', 'Todos los suministros que necesita'], // first item, title
  aboutZeltoStarterKitDescription: [
    'Diabetes testing supplies and more are fully covered and shipped directly to you.',
    'Los suministros para medirse el azúcar en la sangre y otros más están totalmente cubiertos y se le envían directamente.',
  ], // first item, body
  aboutZeltoNoCalorieRestrictionTitle: ['No calorie restriction', 'Sin restricción de calorías'], // second item, title
  aboutZeltoNoCalorieRestrictionDescription: [
    'We change what you eat, not how much you eat. Starving, fasting or expensive shakes are not required.',
    'Cambiamos lo que come, no cuánto come. No es necesario pasar hambre, ayunar ni comprar batidos caros.',
  ], // second item, body
  aboutZeltoCareAnywhereAnytimeTitle: [
    'Get care anywhere, anytime',
    'Reciba atención en cualquier lugar y a cualquier hora',
  ], // third item, title
  aboutZeltoCareAnywhereAnytimeDescription: [
    'Our clinic is 100% online—no waiting rooms, just on-demand care.',
    'Nuestra clínica es 100% en línea: sin salas de espera, solo atención cuando la necesita.',
  ], // third item, body
  aboutZeltoSubmitButtonLabel: ["Sounds great. Let's go!", 'Suena muy bien. ¡Vamos!'], // next button
})

/**
 * The personalized title needs a preferredName, while the plain one has no placeholder and reads
 * properly without a name. The outcome captions contain no measured result, only what was measured
 * and when, so they make sense beside a figure. The weight-loss caption also makes a claim about
 * that figure: if the threshold were 5 percent, the average would have to be above 10 percent for
 * “more than 2x” to hold. The button label uses a typographic apostrophe where the one in
 * aboutZelto uses a straight one, so a text search for one misses the other.
 */
export const betterRovivi = catalog({
  betterRoviviPageTitle: ['Congratulations!', '¡Felicidades!'], // page title
  betterRoviviPageTitlePersonalized: ['Congratulations, {preferredName}!', '¡Felicidades, {preferredName}!'], // personalized page title
  betterRoviviMainTitle: [
    'You’ve taken a big step towards better metabolic health.',
    'Ha dado un gran paso hacia una mejor salud metabólica.',
  ], // main title
  betterRoviviMainDescription: [
    'Our approach is backed by clinical research, and thousands of patients have already dramatically improved their health.',
    'Nuestro enfoque está respaldado por la investigación clínica, y miles de pacientes ya han mejorado muchísimo su salud.',
  ], // main body
  betterRoviviHbA1cReductionTitle: ['HbA1c Reduction', 'Reducción de la HbA1c'], // first outcome, title
  betterRoviviHbA1cReductionDescription: [
    'HbA1c improvement at one year, which occurred simultaneously with prescription elimination',
    'Mejora de la HbA1c al cabo de un año, mientras se eliminaban medicamentos recetados',
  ], // first outcome, caption
  betterRoviviMedicationReductionTitle: ['Medication Reduction', 'Reducción de medicamentos'], // second outcome, title
  betterRoviviMedicationReductionDescription: [
    'Diabetes-specific medications eliminated across population at one year',
    'Medicamentos específicos para la diabetes eliminados en el conjunto de los pacientes al cabo de un año',
  ], // second outcome, caption
  betterRoviviWeightLossTitle: ['Weight Loss', 'Pérdida de peso'], // third outcome, title
  betterRoviviWeightLossDescription: [
    'Average weight loss at one year—more than 2x the threshold for what is considered clinically significant',
    'Pérdida de peso promedio al cabo de un año: más del doble de lo que se considera clínicamente significativo',
  ], // third outcome, caption
  betterRoviviSubmitButtonLabel: ['Sounds great. Let’s go!', 'Suena muy bien. ¡Vamos!'], // next button
})

/**
 * Frames the stories, whose own texts sit in the four catalogs below. The 30 pounds here is a
 * general example and matches neither weight story, which give over 40 and 75. Spanish keeps
 * pounds as the unit and only spells out 5k as 5 kilometres, so no number needs converting when a
 * figure changes. The page title repeats wording used in the scheduling and call confirmation
 * catalogs as a separate string.
 */
export const patientTestimony = catalog({
  patientTestimonyPageTitle: ['About Zelto', 'Sobre Zelto'], // page title
  patientTestimonyMainTitle: ['What does success look like on Zelto?', '¿Qué se puede lograr con Zelto?'], // main title
  patientTestimonyMainDescription: [
    'Eliminating medications. Walking a 5k. Losing 30 pounds. Our patients experience life changing better health with Zelto.',
    'Eliminar medicamentos. Caminar 5 kilómetros. Bajar 30 libras. Con Zelto, nuestros pacientes logran una mejor salud que les cambia la vida.',
  ], // main body
  patientTestimonySubmitButtonLabel: ['Continue', 'Continuar'], // next button
})

/**
 * A story consists of a theme, a headline, a quotation and a line with name, age and state. The
 * curly quotation marks are part of the quotation, so a layout that adds its own would double
 * them. The name occurs in both the headline and the last line, and the Spanish adjective “activo”
 * agrees with a male speaker; replacing the patient touches all of these.
 */
export const patientTestimonyOne = catalog({
  patientTestimonyOneTestimonyTitle: ['Energy for an active lifestyle', 'Energía para una vida activa'],
  patientTestimonyOneTestimonyHeader: [
    'Daniel has the energy to keep up with his children',
    'Daniel tiene energía para seguirles el paso a sus hijos',
  ],
  patientTestimonyOneTestimonyDescription: [
    '“I ride bikes with my young children now. When we get home, I still have energy to spare. I stay active with my family and my friends. For me, it is all about energy.”',
    '“Ahora monto en bicicleta con mis hijos pequeños. Cuando llegamos a casa, todavía me sobra energía. Me mantengo activo con mi familia y mis amigos. Para mí, todo es cuestión de energía.”',
  ],
  patientTestimonyOneInfo: ['Daniel, 41, Ohio', ''],
})

/**
 * The weight and the 3 months stand only in the headline, in both languages, and the quotation
 * repeats neither. The theme is word for word that of the next story, so it cannot serve to tell
 * the two apart.
 */
export const patientTestimonyTwo = catalog({
  patientTestimonyTwoTestimonyTitle: ['Lose weight', 'Bajar de peso'],
  patientTestimonyTwoTestimonyHeader: [
    'Over 40 pounds lost, and a rollercoaster seat that fit after 3 months',
    'Bajó más de 40 libras, y a los 3 meses ya cabía en el asiento de la montaña rusa',
  ],
  patientTestimonyTwoTestimonyDescription: [
    '“The harness of the ride closed with room to spare. I had changed my diet before, and it had never worked. Now I eat good food and check my biomarkers regularly. And someone looks out for me, ready to step in.”',
    '“El arnés cerró y sobró espacio. Ya había cambiado mi dieta antes y nunca me había funcionado. Ahora me alimento bien y reviso mis biomarcadores con regularidad. Y alguien está pendiente de mí, listo para intervenir.”',
  ],
  patientTestimonyTwoInfo: ['Marcus, 38, Indiana', ''],
})

/**
 * The 3 in this headline counts years of keeping the weight off, whereas the 3 in the previous
 * story counts months. “Sentada” in the Spanish quotation agrees with a female speaker.
 */
export const patientTestimonyThree = catalog({
  patientTestimonyThreeTestimonyTitle: ['Lose weight', 'Bajar de peso'],
  patientTestimonyThreeTestimonyHeader: [
    'Teresa lost 75 pounds and has kept it off for 3 years',
    'Teresa bajó 75 libras y no las ha recuperado en 3 años',
  ],
  patientTestimonyThreeTestimonyDescription: [
    '“I used to sit most of the day. Now I lead an active life. Before Zelto, I did not believe that diabetes was reversible. Zelto gave me my life back.”',
    '“Antes pasaba sentada la mayor parte del día. Ahora llevo una vida activa. Antes de Zelto, no creía que la diabetes fuera reversible. Zelto me devolvió la vida.”',
  ],
  patientTestimonyThreeInfo: ['Teresa, 57, Texas', ''],
})

/**
 * “4 points” is a difference between two A1c readings, not a relative change: going from 11 to 7
 * is 4 points but roughly 36 percent. Both languages must keep the word for points, since “4
 * percent” would state a far smaller drop.
 */
export const patientTestimonyFour = catalog({
  patientTestimonyFourTestimonyTitle: ['Reduce blood sugar and A1c', 'Bajar el azúcar en la sangre y la A1c'],
  patientTestimonyFourTestimonyHeader: ['Carol reduced her A1c by 4 points', 'Carol bajó su A1c en 4 puntos'],
  patientTestimonyFourTestimonyDescription: [
    '“What I have now is peace of mind, and joy. I no longer dread my checkups. I have no diabetes prescriptions and no insulin shots. The highs and lows of my blood sugar are gone.”',
    '“Lo que tengo ahora es tranquilidad y alegría. Ya no les tengo miedo a mis chequeos. No tomo medicamentos recetados para la diabetes ni me inyecto insulina. Se acabaron las subidas y bajadas de azúcar en la sangre.”',
  ],
  patientTestimonyFourInfo: ['Carol, 62, Michigan', ''],
})

/**
 * The number in the opening title matches the five headings below it, each followed by one body
 * text, so adding or dropping a topic means changing that title too. The headings also read in
 * sequence: the second begins with “And”, and the one about coverage closes the list as the best
 * part. Its body limits the no-cost promise to eligible readers, so the two belong together. The
 * <a> pair marks the words that form the link and has to survive any rewording.
 */
export const aboutZeltoContent = catalog({
  fiveThingsToKnow: ['5 things to know about Zelto', ''],
  yourConditionIsReversible: ['Your condition is reversible', ''],
  doMoreThanJustTreatTheSymptoms: [
    'You can do more than just treat the symptoms of high blood sugar. Your treatment is designed around you and the foods you like.',
    '',
  ],
  andWeWillBeThereAtEveryStep: ["And we'll be there at every step", ''],
  yourTeamWillGuideYourProgress: [
    'Our providers and health coaches will guide your progress. They’ll support you in near-real time through our mobile app.',
    '',
  ],
  foodCanBeYourMedicine: ['Food can be your medicine', ''],
  workWithCareTeamToChangeWhatYouEat: [
    'You’ll work with your care team to change what you eat, not how much. Fewer carbohydrates and more healthy fat tackle the root cause of chronic high blood sugar.',
    '',
  ],
  yourSuccessStoryIsWaiting: ['Your success story is waiting', ''],
  ourPatientsDoWhatOthersToldThemCouldntBeDoneInterpolate: [
    'Our patients do what others told them couldn’t be done. They lose weight, get off costly diabetes medications, and lower their A1c. Come and <a>see their journeys</a>.',
    '',
  ],
  bestPartItsCovered: ["The best part? It's covered.", ''],
  ifYoureEligible: [
    'If you’re eligible, you get continuous provider supervision, all your testing supplies, a team of health coaches, a private patient community, and more. All of it is at no cost to you.',
    '',
  ],
  seeMore: ['See More', ''],
})
