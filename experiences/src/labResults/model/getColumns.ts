import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf } from './collectionDay'
import { getCode } from './findPanelNames'
import { type AnalyteObservation, type PanelResult } from './LabPanel'
import { isTranscribed, isZeltoOrdered } from './origin'
import { readValue } from './readValue'

const groupByCode = (analytes: LabObservation[]): Record<string, AnalyteObservation> =>
  Object.fromEntries(
    analytes.filter(getCode).map(analyte => {
      const { related: _, ...fields } = analyte
      return [getCode(analyte), { ...fields, ...readValue(analyte) }]
    }),
  )

/**
 * Makes a column from each panel of a laboratory's report, together with what is needed to find the tables for it. Returns none
 * if the report has no date, which is the heading of a column.
 */
export const getColumns = (report: DiagnosticReport) => {
  const collectionDate = collectionDateOf(report)
  if (!collectionDate) return []
  const reportFields = {
    diagnosticReportId: report.id,
    collectionDate,
    transcribed: isTranscribed(report),
    zeltoOrdered: isZeltoOrdered(report),
    attachments: report.presentedForm ?? undefined,
  }
  return (report.result ?? []).flatMap(({ id, code, related: analytes }) => {
    if (!analytes) return []
    const column: PanelResult = { id, ...reportFields, observations: groupByCode(analytes) }
    return { column, analytes, laboratoryPanelName: code?.text ?? '' }
  })
}
