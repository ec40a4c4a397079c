import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf } from './collectionDay'
import { makeCorePanels } from './corePanels'
import { type AnalyteObservation, type LabPanel, type PanelResult, type StructuredPanels } from './LabPanel'
import { isTranscribed, isZeltoOrdered } from './origin'
import { codeOf, OTHER_PANELS, placesOf } from './placesOf'
import { readValue } from './readValue'

/** The same record may come in several reports. It has one column. */
const addToCorePanel = ({ panelResults }: LabPanel, column: PanelResult) => {
  const isThere = !!column.id && panelResults.some(({ id }) => id === column.id)
  if (!isThere) panelResults.push(column)
}

/** Adds a column to the panel with this name, and a row for each analyte that is new there. */
const addToOtherPanels = (
  panels: LabPanel[],
  name: string,
  column: PanelResult,
  analytes: LabObservation[],
) => {
  let panel = panels.find(each => each.name === name)
  if (!panel) {
    panel = { name, observationCodes: [], panelResults: [] }
    panels.push(panel)
  }
  panel.panelResults.push(column)
  for (const [index, analyte] of analytes.entries()) {
    const code = codeOf(analyte)
    if (!code || panel.observationCodes.some(({ codes }) => codes.includes(code))) continue
    // The rows keep the order in which the laboratory has sent the analytes.
    panel.observationCodes.splice(index, 0, { observationName: analyte.code?.text ?? code, codes: [code] })
  }
}

const observationsByCode = (analytes: LabObservation[]): Record<string, AnalyteObservation> =>
  Object.fromEntries(
    analytes.filter(codeOf).map(analyte => {
      const { related: _, ...fields } = analyte
      return [codeOf(analyte), { ...fields, ...readValue(analyte) }]
    }),
  )

const timeOf = ({ collectionDate }: PanelResult) => Date.parse(collectionDate) || 0

/** The newest first. */
export const sortPanelResultsByDate = (first: PanelResult, second: PanelResult) =>
  timeOf(second) - timeOf(first)

/**
 * Makes the tables of all panels from the reports of a patient: a column for each panel of a report. Those that belong to no
 * core panel are among the other panels, by their names.
 */
export const buildStructuredPanels = (reports: DiagnosticReport[]): StructuredPanels => {
  if (!reports.length) return { corePanels: [], otherPanels: [] }
  const corePanels = makeCorePanels()
  const otherPanels: LabPanel[] = []
  for (const report of reports) {
    const collectionDate = collectionDateOf(report)
    if (!collectionDate) continue
    const shared = {
      diagnosticReportId: report.id,
      collectionDate,
      transcribed: isTranscribed(report),
      zeltoOrdered: isZeltoOrdered(report),
      attachments: report.presentedForm ?? undefined,
    }
    for (const { id, code, related: analytes } of report.result ?? []) {
      if (!analytes) continue
      const column = { id, ...shared, observations: observationsByCode(analytes) }
      const places = placesOf(analytes)
      for (const panel of corePanels) if (places.includes(panel.name)) addToCorePanel(panel, column)
      if (places.includes(OTHER_PANELS)) addToOtherPanels(otherPanels, code?.text ?? '', column, analytes)
    }
  }
  for (const { panelResults } of [...corePanels, ...otherPanels]) panelResults.sort(sortPanelResultsByDate)
  return { corePanels, otherPanels }
}
