import { catalog } from '../catalog'

export const activity = catalog({
  activityNotLoaded: [
    'We were unable to load your past activity. :(',
    'No pudimos cargar su actividad anterior. :(',
  ],

  // Shown in English in both languages.
  activityEmpty: ['Check back after you have begun logging your biomarkers.', ''],
  viewMoreActivities: ['View More Activities', ''],
  glucoseFasting: ['Fasting', ''],
  glucoseBeforeMeal: ['Before Meal', ''],
  glucoseAfterMeal: ['After Meal', ''],
  glucoseAcronym: ['BG', ''],
  editReadingType: ['Edit Reading Type', ''],
})
