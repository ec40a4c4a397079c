import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf } from './collectionDay'
import { makeCorePanels } from './corePanels'
import { type AnalyteObservation, type LabPanel, type PanelResult, type StructuredPanels } from './LabPanel'
import { isTranscribed, isZeltoOrdered } from './origin'
import { codeOf, OTHER_PANELS, placesOf } from './placesOf'
import { readValue } from './readValue'

/** Adds a column to a table. A record that comes in several reports has only one. */
const addColumn = ({ panelResults }: LabPanel, column: PanelResult) => {
  const isThere = !!column.id && panelResults.some(({ id }) => id === column.id)
  if (!isThere) panelResults.push(column)
}

/** Adds a row for each analyte that has none yet, in the order in which the laboratory has sent them. */
const addRows = ({ observationCodes }: LabPanel, analytes: LabObservation[]) => {
  for (const [index, analyte] of analytes.entries()) {
    const code = codeOf(analyte)
    if (!code || observationCodes.some(({ codes }) => codes.includes(code))) continue
    observationCodes.splice(index, 0, { observationName: analyte.code?.text ?? code, codes: [code] })
  }
}

const findOrAddPanel = (panels: LabPanel[], name: string) => {
  const found = panels.find(panel => panel.name === name)
  if (found) return found
  const added: LabPanel = { name, observationCodes: [], panelResults: [] }
  panels.push(added)
  return added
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
 * Makes the tables of all panels from the reports of a patient: a column for each panel of a report. Core panels have fixed
 * rows. Each of the other tables has the name that the laboratory gave its panel, and a row for all that was ever in it.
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
      for (const panel of corePanels) if (places.has(panel.name)) addColumn(panel, column)
      if (places.has(OTHER_PANELS)) {
        const panel = findOrAddPanel(otherPanels, code?.text ?? '')
        addColumn(panel, column)
        addRows(panel, analytes)
      }
    }
  }
  for (const { panelResults } of [...corePanels, ...otherPanels]) panelResults.sort(sortPanelResultsByDate)
  return { corePanels, otherPanels }
}
