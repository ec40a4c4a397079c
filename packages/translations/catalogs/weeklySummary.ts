/*
 * Words a weekly health report in English and Spanish: insights, an A1c estimate, averages
 * compared with earlier readings, and remarks on the days that reached a milestone. Some texts are
 * frames for others: the sentences about a decrease or increase leave room for an amount, and the
 * praise leaves room for a statement about days. Direction is chosen by key, not by the sign of a
 * number, and missing data and unchanged values have texts of their own. The placeholders for
 * dates carry no format, so how a date looks depends on the value passed in.
 */
import { catalog } from '../catalog'

/**
 * {change} should come without a sign, since the key already states the direction: "-3 lbs" would
 * read "-3 lbs decrease". "# point" stays singular because it describes the noun after it, as in
 * "5 point decrease", while Spanish counts "1 punto" and "5 puntos". {statement} stands between
 * finished sentences, so it has to be a full sentence with its own period, as daysInKetosis is.
 * The limits 126 and 0.5 are typed into both the reached and the not reached texts, in both
 * languages, so they change together. shortWeekdays must keep seven names without inner spaces;
 * the fourth is "Th" or "J".
 */
export const weeklySummary = catalog({
  weeklySummaryNotLoaded: [
    'We were unable to load your Weekly Summary',
    'No pudimos cargar su resumen semanal',
  ],
  weeklySummaryProblem: [
    'There was a problem loading your \n Weekly Summary',
    'Hubo un problema al cargar su \n resumen semanal',
  ],
  weeklySummaryDates: ['Results from {first} – {last}', 'Resultados del {first} al {last}'],
  weeklySummaryReminder: [
    "Check back every Monday for our analyses of your data and a summary of your previous week's health stats.",
    'Vuelva cada lunes para ver nuestros análisis de sus datos y un resumen de su salud en la semana anterior.',
  ],

  insightsHeader: ['Insight Report', 'Informe de observaciones'],
  insightsText: [
    'Here’s a snapshot of the Zelto insights you received last week.',
    'Este es un resumen de las observaciones de Zelto que recibió la semana pasada.',
  ],
  noInsightsMessage: [
    'No insights available this week. Log more biomarkers to increase likelihood of getting insights next week.',
    'No hay observaciones esta semana. Registre más biomarcadores para aumentar la probabilidad de recibirlas la próxima semana.',
  ],

  analysis: ['Analysis', 'Análisis'],
  analysisDescription: [
    "Here are our analyses based on the data you've provided.",
    'Estos son nuestros análisis basados en los datos que usted nos dio.',
  ],
  a1cEstimation: ['A1c Estimation', 'Estimación de A1c'],
  a1cLastWeek: ['Last week, {first}-{last}', 'Semana pasada, del {first} al {last}'],
  a1cBaseline: ['Baseline A1c, {date}', 'A1c inicial, {date}'],
  a1cThreshold: ['Type 2 diabetes threshold', 'Umbral de la diabetes tipo 2'],
  decrease: ['Decrease', 'Disminución'],
  increase: ['Increase', 'Aumento'],
  a1cIsMarker: [
    'A1c is a marker of long term blood glucose control. Consistently eating Zelto-friendly foods and following your Zelto care plan will help you decrease your A1c over time.',
    'La A1c es un indicador del control de la glucosa en sangre a largo plazo. Comer siempre alimentos compatibles con Zelto y seguir su plan de atención de Zelto le ayudará a bajar su A1c con el tiempo.',
  ],
  a1cMayVary: [
    'Estimates may vary from actual A1c lab results.',
    'Las estimaciones pueden ser distintas de los resultados reales de A1c del laboratorio.',
  ],
  a1cLearnAccuracy: [
    'Learn how to make this estimate more accurate',
    'Vea cómo hacer más precisa esta estimación',
  ],
  a1cQuestion: ['What is A1c?', '¿Qué es la A1c?'],
  a1cDefinition: [
    'A1c is the percentage of red blood cells that have glucose attached to them. Since the lifespan of red blood cells is about three months, A1c can be used to measure average blood glucose during the previous 2-3 months. Type 2 diabetes is consistent with having an A1c of 6.5% or greater.',
    'La A1c es el porcentaje de glóbulos rojos que tienen glucosa adherida. Como los glóbulos rojos viven unos tres meses, la A1c permite medir el promedio de glucosa en sangre de los últimos 2 a 3 meses. Una A1c de 6.5% o más es compatible con la diabetes tipo 2.',
  ],
  a1cAccuracy: ['How to make this estimate more accurate', 'Cómo hacer más precisa esta estimación'],
  a1cAccuracyData: [
    'Zelto estimates your personal A1c based on a variety of inputs including data on demographics and biomarkers such as glucose, ketone and weight. The more consistently you enter your biomarkers, the more accurate the estimate.',
    'Zelto estima su A1c personal a partir de varios datos, como los demográficos y biomarcadores como la glucosa, las cetonas y el peso. Cuanto más constante sea al registrar sus biomarcadores, más precisa será la estimación.',
  ],
  a1cAccuracyLab: [
    'Zelto also recommends getting your A1c lab work every six months to obtain actual values that you can report to further improve accuracy of estimates.',
    'Zelto también le recomienda hacerse el análisis de A1c en un laboratorio cada seis meses. Si nos informa los valores reales, las estimaciones serán aún más precisas.',
  ],
  a1cNotEnoughData: ['Not Enough Data.', 'No hay suficientes datos.'],
  a1cNotEnoughDataText: [
    "We don't have enough data to estimate just yet. Please continue to regularly log your biomarkers.",
    'Todavía no tenemos suficientes datos para hacer una estimación. Siga registrando sus biomarcadores con regularidad.',
  ],
  a1cNoRecentBiomarkers: ['No recent biomarkers logged.', 'No hay biomarcadores recientes.'],
  a1cNoRecentBiomarkersText: [
    "We aren't able to confidently calculate your A1c estimate. Consistently logging glucose and ketones will improve the accuracy of the estimate.",
    'No podemos calcular su A1c estimada con confianza. Registrar la glucosa y las cetonas con constancia mejorará la precisión de la estimación.',
  ],
  enterBiomarkers: ['Enter Biomarkers', 'Registrar biomarcadores'],

  biomarkerReport: ['Biomarker Report', 'Informe de biomarcadores'],
  biomarkerReportDescription: [
    "Your measurements don't define who you are, but tracking key biomarkers allows us to further optimize your journey.",
    'Sus mediciones no definen quién es usted, pero el seguimiento de los biomarcadores clave nos permite adaptar mejor su camino.',
  ],
  averageLastWeek: ['Avg last week', 'Promedio de la semana pasada'],
  noDataFromTwoWeeksAgo: ['No data from two weeks ago', 'No hay datos de hace dos semanas'],
  changeInPoints: ['{change, plural, other {# point}}', '{change, plural, one {# punto} other {# puntos}}'],
  changeInLbs: ['{change} lbs', '{change} lb'],
  decreaseFromPreviousWeek: [
    '<b>{change}</b> decrease from previous week',
    '<b>{change}</b> menos que la semana anterior',
  ],
  increaseFromPreviousWeek: [
    '<b>{change}</b> increase from previous week',
    '<b>{change}</b> más que la semana anterior',
  ],
  noChangeFromPreviousWeek: ['No change from previous week', 'Sin cambios desde la semana anterior'],
  decreaseFromStart: ['<b>{change}</b> decrease from start', '<b>{change}</b> menos que al inicio'],
  increaseFromStart: ['<b>{change}</b> increase from start', '<b>{change}</b> más que al inicio'],
  noChangeFromStart: ['No change from start', 'Sin cambios desde el inicio'],

  // From Monday to Sunday, with spaces between them.
  shortWeekdays: ['M T W Th F S Su', 'L Ma Mi J V S D'],
  weekdayReading: ['{day}: {value}', '{day}: {value}'],
  weekdayMilestone: ['{day}: {value}, milestone reached', '{day}: {value}, meta alcanzada'],
  weekdayWithoutReading: ['{day}: no reading', '{day}: sin lectura'],

  manySuccessfulDays: [
    'Great work! {statement} You’re on a roll, keep it up.',
    '¡Excelente trabajo! {statement} Va muy bien, siga así.',
  ],
  someSuccessfulDays: [
    'Nice! {statement} Think about the days that you hit this milestone–what might have contributed to this?',
    '¡Muy bien! {statement} Piense en los días en que alcanzó esta meta: ¿qué pudo haberle ayudado?',
  ],
  daysBelowThreshold: [
    "You've had <b>{count}</b> {count, plural, one {day} other {days}} below the diabetes threshold (readings under 126).",
    'Tuvo <b>{count}</b> {count, plural, one {día} other {días}} por debajo del umbral de la diabetes (lecturas de menos de 126).',
  ],
  noDaysBelowThreshold: [
    'Let’s get started! Continue on your way to reversing your diabetes (readings under 126) by following your Zelto care plan.',
    '¡Empecemos! Siga su plan de atención de Zelto para avanzar hacia la reversión de su diabetes (lecturas de menos de 126).',
  ],
  learnFastingGlucoseFactors: [
    'Learn about factors affecting your fasting glucose',
    'Conozca los factores que afectan su glucosa en ayunas',
  ],
  daysInKetosis: [
    "You've had <b>{count}</b> {count, plural, one {day} other {days}} in nutritional ketosis (readings of 0.5 or higher).",
    'Tuvo <b>{count}</b> {count, plural, one {día} other {días}} en cetosis nutricional (lecturas de 0.5 o más).',
  ],
  noDaysInKetosis: [
    'Let’s get started! Continue on your way to nutritional ketosis (readings of 0.5 or higher) by following your Zelto care plan.',
    '¡Empecemos! Siga su plan de atención de Zelto para avanzar hacia la cetosis nutricional (lecturas de 0.5 o más).',
  ],
  highKetonesNote: [
    'Please note that readings of 4.0 or higher may require additional feedback from your coach. If needed, your coach will reach out to you.',
    'Tenga en cuenta que las lecturas de 4.0 o más pueden requerir comentarios adicionales de su coach de salud. Si es necesario, su coach se comunicará con usted.',
  ],
  learnKetoneFactors: [
    'Learn about factors affecting your ketones',
    'Conozca los factores que afectan sus cetonas',
  ],
  learnWeightFactors: [
    'Learn about factors affecting your weight',
    'Conozca los factores que afectan su peso',
  ],

  myCareTeam: ['My Zelto Care Team', 'Mi equipo de atención de Zelto'],
  roviviCoach: ['Rovivi Coach', 'Rovivi Coach'],
  provider: ['Provider', 'Proveedor médico'],
})
