import { catalog } from '../catalog'

export const habits = catalog({
  habitsHeading: ['Roviviy Habits', 'Hábitos Roviviy'],
  habitsNotLoaded: ['We couldn’t get your habits', 'No pudimos cargar sus hábitos'],
  noHabits: [
    'Talk to your coach about what specific habits you can form to make the Zelto treatment a sustainable lifestyle.',
    'Hable con su coach sobre los hábitos que puede adquirir para que el tratamiento de Zelto sea un estilo de vida sostenible.',
  ],
  noHabitsYet: [
    'New habits will be assigned soon. In the meantime, keep logging your biomarkers.',
    'Pronto se le asignarán nuevos hábitos. Mientras tanto, siga registrando sus biomarcadores.',
  ],
  newThisWeek: ['New this week', 'Nuevo esta semana'],
  toggleHabit: ['Toggles the completion status of "{title}" for today', 'Cambia si "{title}" está hecho hoy'],
  activityHeading: ['My Activity', 'Mi actividad'],

  habitsInfoTitle: ['What are Habits?', '¿Qué son los hábitos?'],
  // `plan` is "program" for people who are in no treatment.
  habitsInfoKinds: [
    'You can view the details of each Habit to determine if they are Daily Habits or {plan, select, program {Program} other {Treatment}}-related tasks.',
    'En los detalles de cada hábito puede ver si es un hábito diario o una tarea relacionada con el {plan, select, program {programa} other {tratamiento}}.',
  ],
  dailyHabits: ['Daily Habits', 'Hábitos diarios'],
  dailyHabitsInfo: [
    'Building healthy habits is key to long term success. Daily Habits are assigned by your coach to help you meet your goals.  Check off each habit as you complete it. Chat with your coach to share your progress and ask any questions you may have.',
    'Adquirir hábitos saludables es clave para el éxito a largo plazo. Su coach le asigna hábitos diarios para ayudarle a alcanzar sus metas. Marque cada hábito cuando lo haya hecho. Escriba a su coach para contarle su progreso y hacerle las preguntas que tenga.',
  ],
  treatmentHabits: [
    '{plan, select, program {Program} other {Treatment}} Habits',
    'Hábitos del {plan, select, program {programa} other {tratamiento}}',
  ],
  treatmentHabitsInfo: [
    'Occasionally you’ll see new Habits appear that indicate necessary tasks related to your {plan, select, program {program} other {treatment}}. View the details of the task for more information, and try to complete this task at your earliest convenience.',
    'De vez en cuando verá nuevos hábitos que indican tareas necesarias para su {plan, select, program {programa} other {tratamiento}}. Consulte los detalles de la tarea para obtener más información y trate de completarla lo antes posible.',
  ],

  habitDetails: ['Habit Details', 'Detalles del hábito'],
  markHabitComplete: ['Mark as complete', 'Marcar como hecho'],
  removeHabit: ['Remove this habit from my list', 'Quitar este hábito de mi lista'],
  removeHabitTitle: ['Are you sure?', '¿Desea continuar?'],
  removeHabitQuestion: [
    "You won't be able to see this details page after the habit is removed.",
    'No podrá ver esta página de detalles después de quitar el hábito.',
  ],
  habitNotRemoved: [
    'There was a problem removing this habit from your healthy habits. Please try again',
    'Hubo un problema al quitar este hábito de sus hábitos saludables. Inténtelo de nuevo',
  ],

  habitTarget: ['Target Goal', 'Meta'],
  // The sentence goes on with how often and for how long, if that is known.
  masterHabit: ['Master this habit by completing it', 'Para dominar este hábito, practíquelo'],
  masterHabitFurther: [
    "Nice work! You've hit this habit's target for the week. Continue to master this habit by completing it",
    '¡Buen trabajo! Alcanzó la meta de este hábito para la semana. Para seguir dominándolo, practíquelo',
  ],
  habitPerWeek: [
    ' at least {times, plural, other {#x}} weekly',
    ' al menos {times, plural, one {# vez} other {# veces}} por semana',
  ],
  habitPerDay: [
    ' at least {times, plural, other {#x}} daily',
    ' al menos {times, plural, one {# vez} other {# veces}} al día',
  ],
  habitForWeeks: [
    ' for {weeks, plural, one {# week} other {# weeks}}',
    ' durante {weeks, plural, one {# semana} other {# semanas}}',
  ],
  habitForTime: [' for {time}', ' durante {time}'],

  habitHistory: ['Weekly Lookback (Mon-Sun)', 'Resumen semanal (lun.-dom.)'],
  habitWeekNumber: [
    "You're currently on the {week, selectordinal, one {#st} two {#nd} few {#rd} other {#th}} week of this habit.",
    'Está en la semana {week, selectordinal, other {#}} de este hábito.',
  ],
  thisWeek: ['This Week', 'Esta semana'],
  lastWeek: ['Last Week', 'Semana pasada'],
  weekWithDaysDone: [
    '{week}: {days, plural, one {# day} other {# days}} completed',
    '{week}: {days, plural, one {# día hecho} other {# días hechos}}',
  ],
})
