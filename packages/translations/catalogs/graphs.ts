import { catalog } from '../catalog'

export const graphs = catalog({
  fastingGlucose: ['Fasting Glucose', 'Glucosa en ayunas'],
  nonFastingGlucose: ['Non-fasting Glucose', 'Glucosa sin ayuno'],
  moodAndEnergy: ['Mood & Energy', 'Ánimo y energía'],
  hungerAndCravings: ['Hunger & Cravings', 'Hambre y antojos'],
  graphNone: ['None', 'Nunca'],
  graphSeldom: ['Seldom', 'Rara vez'],
  nutritionalKetosisRange: ['Nutritional Ketosis ({min} - {max})', 'Cetosis nutricional ({min} - {max})'],
  graphGoalRange: ['Goal {min} - {max}', 'Meta {min} - {max}'],

  dayOnZelto: ['1 day on Zelto', '1 día en Zelto'],
  daysOnZelto: ['{days} days on Zelto', '{days} días en Zelto'],
  dailyAverages: ['Daily Avgs from {start} – {end}', 'Promedios diarios: {start} – {end}'],
  monthlyAverages: ['Monthly Avgs from {start} – {end}', 'Promedios mensuales: {start} – {end}'],

  noGraphData: ['No data to display', 'No hay datos'],
  noGraphDataHint: [
    'Check back after you have begun logging your biomarkers.',
    'Vuelva cuando haya empezado a registrar sus biomarcadores.',
  ],
  graphNewestValue: ['Newest value: {value}, {date}', 'Valor más reciente: {value}, {date}'],
})
