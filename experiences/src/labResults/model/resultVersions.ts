// Laboratories send a result again when they correct or withdraw it. The new version often has the same id, in another report.

import { uniqueBy } from '@zelto/utils/collections'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf } from './collectionDay'
import { hasValue } from './readValue'

/** Says which version of a result is the last one. */
export interface IssueDates {
  issued?: string
  /** When the report was issued that contains this version. */
  reportIssued?: string
}

/** A panel of a report, or an analyte that was ordered alone. */
export interface ReportedResult extends LabObservation, IssueDates {}

export interface ReportWithIssueDates extends DiagnosticReport {
  result: ReportedResult[]
}

export const isWithdrawn = ({ status }: { status?: string }) =>
  status === 'entered-in-error' || status === 'cancelled'

const timeOf = (date: string | undefined) => Date.parse(date ?? '') || 0

/**
 * Sorts versions of a result, the last one first. A corrected report may repeat the date at which the result was first issued.
 * Then the date of the report decides.
 */
export const compareIssueDates = (first: IssueDates, second: IssueDates) =>
  timeOf(second.issued) - timeOf(first.issued) || timeOf(second.reportIssued) - timeOf(first.reportIssued)

/** Nothing follows a withdrawal without a date, so it counts as the last version. */
const AFTER_ALL_OTHERS = '9999-12-31'

/**
 * Returns the results of a report with what the report says about all of them. Nothing in a report "entered in error" counts. In
 * a cancelled one, some results may have been finished, so they keep their own status.
 */
const readResults = (report: DiagnosticReport) =>
  (report.result ?? []).map((result): ReportedResult => {
    const { status } = report.status === 'entered-in-error' ? report : result
    const reportIssued =
      report.issued ?? (isWithdrawn({ status }) ? AFTER_ALL_OTHERS : collectionDateOf(report))
    return { ...result, status, issued: result.issued ?? reportIssued, reportIssued }
  })

/** Whether a result says nothing: neither a value, nor that there is none any more. */
const isEmptyResult = (result: ReportedResult) =>
  !isWithdrawn(result) && !result.related?.length && !hasValue(result)

/** Sorts versions of a result, the one that counts first. The first line that tells two versions apart decides. */
const compareVersions = (first: ReportedResult, second: ReportedResult) =>
  Number(isEmptyResult(first)) - Number(isEmptyResult(second)) ||
  compareIssueDates(first, second) ||
  Number(isWithdrawn(second)) - Number(isWithdrawn(first))

/** Withdraws each result of which a later version has come, whichever report that is in. */
export const withdrawOldVersions = (reports: DiagnosticReport[]): ReportWithIssueDates[] => {
  const reportsWithDates = reports.map(report => ({ ...report, result: readResults(report) }))
  const lastVersionsFirst = reportsWithDates.flatMap(({ result }) => result).sort(compareVersions)
  // Without an id, nobody knows of a result whether it is a version of another one.
  const lastVersions = new Set(uniqueBy(lastVersionsFirst, result => result.id || result))
  return reportsWithDates.map(report => ({
    ...report,
    result: report.result.map(result =>
      lastVersions.has(result) ? result : { ...result, status: 'entered-in-error' },
    ),
  }))
}
