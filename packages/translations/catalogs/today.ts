/*
 * Collects the texts of a daily screen: greetings, the current goal, biomarkers to log and action
 * cards, with messages for the parts that fail to load. Goals, tasks, biomarkers and actions each
 * have their own failure text, so one part can report a problem while the others still show. Many
 * texts carry placeholders such as {name} or {days}, and a translated pair uses the same
 * placeholder names in both languages, so one set of values serves either. Renaming a placeholder
 * therefore means changing both strings and the values passed for it.
 */
import { catalog } from '../catalog'

/**
 * biomarkerFrequencySuggested joins a number and a word: with frequency 2 and cadence "day" it
 * reads "Suggested 2x/day", and with "día" it reads "Sugerido: 2x/día", so the cadence has to be
 * in the language of the sentence. genericTimeToComplete prints {time} first and lets the plural
 * choose only the noun: 1 gives "1 minute to complete", 5 gives "5 minutes to complete". In
 * "{time} minute read" the noun describes "read" and stays singular for any number. "completadas"
 * is feminine plural to agree with "acciones", so another noun may need another ending.
 */
export const today = catalog({
  greetingMorning: ['Good morning, {name}', 'Buenos días, {name}'],
  greetingAfternoon: ['Good afternoon, {name}', 'Buenas tardes, {name}'],
  greetingEvening: ['Good evening, {name}', 'Buenas noches, {name}'],
  spanishCalloutTitle: ['We’ve added more resources in Spanish!', '¡Agregamos más recursos en español!'],
  spanishCalloutAction: ['Check it out', 'Ver ahora'],

  goalNotLoaded: ['We were unable to load your goal. :(', 'No pudimos cargar su meta. :('],
  tasksNotLoaded: ['We were unable to load your tasks. :(', 'No pudimos cargar sus tareas. :('],
  actionDetailsNotLoaded: [
    'Unable to load healthy habit details',
    'No se pudieron cargar los detalles del hábito',
  ],
  goalEndsToday: ['Ends today', 'Termina hoy'],
  goalDaysLeft: ['Ends {date} • {days} days left', 'Termina el {date} • Días restantes: {days}'],
  goalMet: [
    'Great work hitting this goal! Your next goal will be ready soon.',
    '¡Felicidades por cumplir esta meta! Su próxima meta estará lista pronto.',
  ],
  goalMissed: [
    'Looks like you missed this goal. Why not get a fresh start? Your next goal will be ready soon.',
    'Parece que esta vez no cumplió la meta. ¿Por qué no empezar de nuevo? Su próxima meta estará lista pronto.',
  ],
  goalStarted: ['Started', 'Empezó'],
  goalEnded: ['Ended', 'Terminó'],
  goalEnds: ['Ends', 'Termina'],
  goalObjective: ['Objective', 'Objetivo'],
  goalDescription: ["What you'll do", 'Lo que hará'],

  weeklySummaryReady: ['Your Weekly Summary is ready!', ''],
  weeklySummaryInvitation: ['See your progress over the past week', ''],

  biomarkersNotLoaded: ['We couldn’t get your biomarkers', 'No pudimos cargar sus biomarcadores'],
  biomarkerHeading: ['Biomarker Tracking', 'Seguimiento de biomarcadores'],
  symptomFrequency: ['As needed', 'Según sea necesario'],
  // Stands before "At least 1x/day". With "Fasting" or "Ayuno", the names of the type of reading, that would be an order to fast.
  fastingGlucoseTile: ['Fasting value', 'En ayunas'],
  biomarkerFrequencySuggested: ['Suggested {frequency}x/{cadence}', 'Sugerido: {frequency}x/{cadence}'],
  // With this space, no line of a tile ends in "Al".
  biomarkerFrequencyAtLeast: ['At least {frequency}x/{cadence}', 'Al\u00a0menos {frequency}x/{cadence}'],
  day: ['day', 'día'],
  week: ['week', 'semana'],
  biomarkerSaveError: ["The last reading couldn't be uploaded", 'No se pudo enviar la última lectura'],
  failedSymptom: ['Symptom', 'Síntomas'],
  pastActivityHistory: [
    'View past daily activity on the Daily tab of History.',
    'Consulte su actividad de días anteriores en la pestaña “Diario” de Historia.',
  ],
  viewDailyHistory: ['View Daily History', 'Ver el historial diario'],

  actionCardListErrorTitle: ['We couldn’t get your actions', 'No pudimos cargar sus acciones'],
  actionCardListErrorDescription: [
    'Something went wrong. Try again in a bit.',
    'Algo salió mal. Inténtelo de nuevo en un momento.',
  ],
  actionCardListErrorButton: ['Retry', 'Reintentar'],
  newHHTitle: ["Let's practice what you've learned", 'Practiquemos lo que ha aprendido'],
  newHHDescription: [
    "We've added a new healthy habit for you to follow",
    'Agregamos un nuevo hábito saludable para usted',
  ],
  newHHButtonLabel: ['Check it out', 'Ver ahora'],
  minutesToComplete: ['{minutes} min', '{minutes} min'],
  videoTimeToComplete: ['{time} minute watch', 'Video de {time} min'],
  articleTimeToComplete: ['{time} minute read', 'Lectura de {time} min'],
  genericTimeToComplete: [
    '{time} {time, plural, one {minute} other {minutes}} to complete',
    '{time} {time, plural, one {minuto} other {minutos}} para completar',
  ],
  actionCardMarkComplete: ['Done', 'Ya lo hice'],
  actionCardUndo: ['Undo', 'Deshacer'],
  actionCardProgressActionsCompleted: [
    '{completed} of {total} completed',
    '{completed} de {total} completadas',
  ],
  actionDetailsSeriesProgress: [
    '{completed} of {total} completed in this series',
    '{completed} de {total} completadas en esta serie',
  ],
  actionDetailsWhenHeader: ['When', 'Cuándo'],
})
