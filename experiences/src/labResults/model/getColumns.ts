import { keyBy } from '@zelto/utils/collections'
import { type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf } from './collectionDay'
import { getCode, isSameAnalyte, nameOf } from './findPanelNames'
import { type AnalyteObservation, type LabValue, type PanelResult } from './LabPanel'
import { isTranscribed, isZeltoOrdered } from './origin'
import { hasValue, readValue } from './readValue'
import {
  compareIssueDates,
  isWithdrawn,
  type ReportedResult,
  type ReportWithIssueDates,
} from './resultVersions'

/** Whether a value is a text such as "See comment", and neither "6.8" nor "<60". */
const isInWords = (value: LabValue | undefined) =>
  typeof value === 'string' && !/^[<>=\s-]*[\d.,]*\d\s*$/.test(value)

/**
 * Returns the values of a column by the codes of their analytes. An analyte may come several times, also with different codes of
 * the same row. What says nothing must not hide a measured value then:
 *
 * | analyte                            | in the column                                 |
 * | ---------------------------------- | --------------------------------------------- |
 * | withdrawn, or without a value      | no                                            |
 * | a text such as "See comment"       | only if the analyte has no measured value     |
 * | several values with the same code  | the one issued last, or the last in the list  |
 */
const groupByCode = (analytes: LabObservation[]): Record<string, AnalyteObservation> => {
  const observations = analytes
    .filter(analyte => getCode(analyte) && !isWithdrawn(analyte) && hasValue(analyte))
    .map((analyte): AnalyteObservation => {
      const { related: _, ...fields } = analyte
      return { ...fields, ...readValue(analyte) }
    })
    .sort((first, second) => compareIssueDates(second, first))
  const measured = observations.filter(({ value }) => !isInWords(value))
  const shown = observations.filter(
    observation =>
      measured.includes(observation) ||
      !measured.some(other => isSameAnalyte(getCode(other), getCode(observation))),
  )
  return keyBy(shown, getCode)
}

/** Returns the panels of a report. Its analytes without a panel count together as one, with the report's id and name. */
const panelsOf = (report: ReportWithIssueDates): ReportedResult[] => {
  const isAlone = (result: LabObservation) => !result.related?.length && hasValue(result)
  const panels = report.result.filter(result => result.related && !isAlone(result))

  // Some laboratories also list the analytes of a panel beside it.
  const analytesInPanels = panels.filter(panel => !isWithdrawn(panel)).flatMap(({ related }) => related ?? [])
  const idsInPanels = new Set(analytesInPanels.map(({ id }) => id))
  const alone = report.result.filter(result => isAlone(result) && !(result.id && idsInPanels.has(result.id)))
  const [lastIssued] = alone.filter(result => !isWithdrawn(result)).sort(compareIssueDates)
  if (!lastIssued) return panels
  const { issued, reportIssued } = lastIssued
  const { code } = nameOf(report) ? report : lastIssued
  return [...panels, { id: report.id, code, issued, reportIssued, related: alone }]
}

/**
 * Makes a column from each panel of a laboratory's report, together with what is needed to find the tables for it. Returns none
 * if the report has no date, which is the heading of a column. A panel of which everything was withdrawn gets none, either.
 */
export const getColumns = (report: ReportWithIssueDates) => {
  const collectionDate = collectionDateOf(report)
  if (!collectionDate) return []
  const reportFields = {
    diagnosticReportId: report.id,
    collectionDate,
    transcribed: isTranscribed(report),
    zeltoOrdered: isZeltoOrdered(report),
    attachments: report.presentedForm ?? undefined,
  }
  return panelsOf(report).flatMap(panel => {
    const { id, issued, reportIssued, related: analytes = [] } = panel
    const isAllWithdrawn = isWithdrawn(panel) || (analytes.length > 0 && analytes.every(isWithdrawn))
    if (isAllWithdrawn) return []
    const observations = groupByCode(analytes)
    const column: PanelResult = { id, issued, reportIssued, ...reportFields, observations }
    return { column, analytes, laboratoryPanelName: nameOf(panel) }
  })
}
