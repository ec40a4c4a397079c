import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { makeCorePanels } from './corePanels'
import { findPanelNames, getCode, OTHER_PANELS } from './findPanelNames'
import { getColumns } from './getColumns'
import { type LabPanel, type PanelResult, type StructuredPanels } from './LabPanel'

/** Adds a column to a panel's table. The same result may come in several reports, and gets only one column. */
const addColumn = ({ panelResults }: LabPanel, column: PanelResult) => {
  const hasColumn = !!column.id && panelResults.some(({ id }) => id === column.id)
  if (!hasColumn) panelResults.push(column)
}

/**
 * Adds a row for each analyte that has none yet, at the position that it has in the laboratory's list. If the table already has
 * rows from other reports, those below that position move down.
 */
const addMissingRows = ({ observationCodes }: LabPanel, analytes: LabObservation[]) => {
  for (const [index, analyte] of analytes.entries()) {
    const code = getCode(analyte)
    if (!code || observationCodes.some(({ codes }) => codes.includes(code))) continue
    observationCodes.splice(index, 0, { observationName: analyte.code?.text ?? code, codes: [code] })
  }
}

const findOrAddPanel = (panels: LabPanel[], name: string) => {
  const existing = panels.find(panel => panel.name === name)
  if (existing) return existing
  const added: LabPanel = { name, observationCodes: [], panelResults: [] }
  panels.push(added)
  return added
}

const timeOf = ({ collectionDate }: PanelResult) => Date.parse(collectionDate) || 0

/** Sorts columns from the newest to the oldest. */
export const sortPanelResultsByDate = (first: PanelResult, second: PanelResult) =>
  timeOf(second) - timeOf(first)

/**
 * Makes the tables of lab results from a patient's reports. Each panel of a report becomes a column.
 *
 * The core panels have fixed rows, and are shown to every patient who has a report. All other results are grouped by the name
 * that the laboratory gave to their panel, and such a table has a row for each analyte in any of its columns.
 */
export const buildStructuredPanels = (reports: DiagnosticReport[]): StructuredPanels => {
  if (!reports.length) return { corePanels: [], otherPanels: [] }
  const corePanels = makeCorePanels()
  const otherPanels: LabPanel[] = []

  for (const { column, analytes, laboratoryPanelName } of reports.flatMap(getColumns)) {
    const panelNames = findPanelNames(analytes)
    for (const panel of corePanels) if (panelNames.has(panel.name)) addColumn(panel, column)
    if (panelNames.has(OTHER_PANELS)) {
      const panel = findOrAddPanel(otherPanels, laboratoryPanelName)
      addColumn(panel, column)
      addMissingRows(panel, analytes)
    }
  }

  for (const { panelResults } of [...corePanels, ...otherPanels]) panelResults.sort(sortPanelResultsByDate)
  return { corePanels, otherPanels }
}
