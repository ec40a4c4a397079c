import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { makeCorePanels } from './corePanels'
import { findPanelNames, getCode, nameOf, OTHER_PANELS } from './findPanelNames'
import { getColumns } from './getColumns'
import { type LabPanel, type PanelResult, type StructuredPanels } from './LabPanel'
import { compareIssueDates, withdrawOldVersions } from './resultVersions'

/**
 * Adds a row for each analyte that has none yet, at the position that it has in the laboratory's list. If the table already has
 * rows from other reports, those below that position move down.
 */
const addMissingRows = ({ observationCodes }: LabPanel, analytes: LabObservation[]) => {
  for (const [index, analyte] of analytes.entries()) {
    const code = getCode(analyte)
    if (!code || observationCodes.some(({ codes }) => codes.includes(code))) continue
    observationCodes.splice(index, 0, { observationName: nameOf(analyte), codes: [code] })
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

/** Sorts columns from the newest collection to the oldest. Of the same collection, a corrected report comes before the first one. */
export const sortPanelResultsByDate = (first: PanelResult, second: PanelResult) =>
  timeOf(second) - timeOf(first) || compareIssueDates(first, second)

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

  for (const { column, analytes, laboratoryPanelName } of withdrawOldVersions(reports).flatMap(getColumns)) {
    const panelNames = findPanelNames(analytes)
    for (const panel of corePanels) if (panelNames.has(panel.name)) panel.panelResults.push(column)
    if (panelNames.has(OTHER_PANELS)) {
      const panel = findOrAddPanel(otherPanels, laboratoryPanelName)
      panel.panelResults.push(column)
      addMissingRows(panel, analytes)
    }
  }

  for (const { panelResults } of [...corePanels, ...otherPanels]) panelResults.sort(sortPanelResultsByDate)
  return { corePanels, otherPanels }
}
