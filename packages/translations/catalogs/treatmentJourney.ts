/*
 * Provides the texts of a journey made of stages, milestones and courses, from the overview and
 * its callouts to the message for a journey that could not be loaded. Finishing a stage and
 * finishing the whole journey have separate texts: nextStageDescription names the next stage
 * through {TITLE}, while the closing callout needs no value.
 */
import { catalog } from '../catalog'

/**
 * The placeholders here are in capitals, and ICU argument names are case-sensitive: a value passed
 * as title would not fill {TITLE}. With COMPLETED 2 and TOTAL 5, actionsCompleted reads "2 of 5
 * completed". courseFooter takes two values, so a TITLE of "Basics" and NUM_ACTIVITIES of 4 give
 * "Basics · 4 activities".
 */
export const treatmentJourney = catalog({
  yourTreatmentJourney: ['Your Treatment Journey', 'Su recorrido'],
  treatmentJourneyCardHelper: ['CURRENT STAGE', 'ETAPA ACTUAL'],
  stageDetails: ['Stage Details', 'Detalles de la etapa'],
  milestonesHeaderTitle: ['Key Milestones', 'Logros clave'],
  course: ['Course', 'Curso'],
  courseDetails: ['Course Details', 'Detalles del curso'],
  courseActivitiesHeaderTitle: ['Course Activities', 'Actividades del curso'],
  courseFooter: ['{TITLE} · {NUM_ACTIVITIES} activities', '{TITLE} · {NUM_ACTIVITIES} actividades'],
  seeCourseDetails: ['See Course details', 'Ver los detalles del curso'],
  actionsCompleted: ['{COMPLETED} of {TOTAL} completed', '{COMPLETED} de {TOTAL} completados'],
  defaultReviewText: ['Re-review', 'Volver a ver'],
  viewTodayScreen: ['View on Today screen', 'Ver en la pantalla Hoy'],

  tjOverviewCalloutTitle: ['What to Expect', 'Qué esperar'],
  tjOverviewCalloutDescription: [
    "While every journey is unique, there are many milestones that most patients experience. Now you can track progress and see what's ahead.",
    'Aunque cada recorrido es único, hay muchos logros que comparte la mayoría de los pacientes. Ahora puede seguir su progreso y ver lo que viene.',
  ],
  tjOverviewCalloutButton: ['Got It', 'Entendido'],
  nextStageCongrats: ['Great job! On to the next stage.', '¡Buen trabajo! Pasemos a la siguiente etapa.'],
  nextStageDescription: [
    'You can now start on your next stage: {TITLE}.',
    'Ya puede comenzar su próxima etapa: {TITLE}.',
  ],
  tjJourneyCompleteCalloutTitle: ['You’re a Zelto rockstar!', '¡Usted es una estrella de Zelto!'],
  tjJourneyCompleteCalloutDescription: [
    'You’ve completed all key milestones on your Zelto journey. Continue working with your coach to set new goals, stay on track, and continue thriving!',
    'Ha alcanzado todos los logros clave de su recorrido con Zelto. ¡Siga trabajando con su coach para fijarse nuevas metas, mantener el rumbo y seguir adelante!',
  ],
  tjOverviewErrorTitle: ['We were unable to load your journey', 'No pudimos cargar su recorrido'],
  tjOverviewErrorButton: ['Retry', 'Reintentar'],
})
