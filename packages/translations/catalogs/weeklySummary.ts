import { catalog } from '../catalog'

export const weeklySummary = catalog({
  insightsHeader: ['Insight Report', 'Informe de observaciones'],
  insightsText: [
    'Here’s a snapshot of the Zelto insights you received last week.',
    'Este es un resumen de las observaciones de Zelto que recibió la semana pasada.',
  ],
  noInsightsMessage: [
    'No insights available this week. Log more biomarkers to increase likelihood of getting insights next week.',
    'No hay observaciones esta semana. Registre más biomarcadores para aumentar la probabilidad de recibirlas la próxima semana.',
  ],
})
