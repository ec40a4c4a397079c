import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import {
  codeToCorePanelMap,
  LIPID_OR_CLINICAL_TRIAL_PANEL,
  LIPID_OR_LIPID_NMR_PANEL,
  lipidMap,
  lipidNmrMap,
  sharedLipidObservationsMap,
} from './codeToCorePanelMap'
import { collectionDateOf } from './collectionDay'
import { LIPID_NMR_PANEL_NAME, LIPID_PANEL_NAME, makeCorePanels } from './corePanels'
import {
  type AnalyteObservation,
  type LabPanel,
  type LabValue,
  type PanelResult,
  type StructuredPanels,
} from './LabPanel'
import { isTranscribed, isZeltoOrdered } from './origin'

/** Of several values the one of the last kind counts. */
export const SUPPORTED_VALUE_TYPES = [
  'valueString',
  'valueQuantity',
  'valueRange',
  'valueRatio',
  'valueBoolean',
] as const

const codeOf = ({ code }: LabObservation) => code?.coding?.[0]?.code

const hasCodeOf = (analytes: LabObservation[], ...maps: Map<string, string>[]) =>
  analytes.some(analyte => maps.some(map => map.has(codeOf(analyte) ?? '')))

export const hasLipidsPanelResults = (analytes: LabObservation[]) =>
  hasCodeOf(analytes, lipidMap, sharedLipidObservationsMap)

export const getPanelNameForOverlappingLipidObservations = (analytes: LabObservation[]) =>
  hasCodeOf(analytes, lipidNmrMap) ? LIPID_NMR_PANEL_NAME : LIPID_PANEL_NAME

const panelNameOf = (route: string, analytes: LabObservation[]) => {
  if (route === LIPID_OR_CLINICAL_TRIAL_PANEL) return LIPID_PANEL_NAME
  return route === LIPID_OR_LIPID_NMR_PANEL ? getPanelNameForOverlappingLipidObservations(analytes) : route
}

const readValue = (analyte: LabObservation): { value?: LabValue; unit?: string } => {
  const type = SUPPORTED_VALUE_TYPES.findLast(each => analyte[each])
  if (!type) return {}
  if (type === 'valueQuantity')
    return { value: analyte.valueQuantity!.value, unit: analyte.valueQuantity!.unit }
  const value = analyte[type]!
  return { value, unit: (value as { unit?: string }).unit }
}

const toObservation = (analyte: LabObservation): [string, AnalyteObservation] => {
  const { related: _, ...fields } = analyte
  return [codeOf(analyte)!, { ...fields, ...readValue(analyte) }]
}

const observationsOf = (analytes: LabObservation[]) =>
  Object.fromEntries(analytes.filter(codeOf).map(toObservation))

/** Puts a column into each core panel that its analytes belong to. Gives whether there is one. */
const addToCorePanels = (panels: LabPanel[], column: PanelResult, analytes: LabObservation[]) => {
  let isMatched = false
  for (const analyte of analytes) {
    const route = codeToCorePanelMap.get(codeOf(analyte) ?? '')
    if (!route) continue
    if (route === LIPID_OR_CLINICAL_TRIAL_PANEL && !hasLipidsPanelResults(analytes)) break
    const name = panelNameOf(route, analytes)
    isMatched = true
    const { panelResults } = panels.find(panel => panel.name === name)!
    if (panelResults.some(result => result === column || (!!column.id && result.id === column.id))) continue
    panelResults.push(column)
  }
  return isMatched
}

const addToOtherPanels = (
  panels: LabPanel[],
  column: PanelResult,
  { code, related = [] }: LabObservation,
) => {
  const name = code?.text ?? ''
  const known = panels.find(panel => panel.name === name)
  const panel = known ?? { name, observationCodes: [], panelResults: [] }
  if (!known) panels.push(panel)
  panel.panelResults.push(column)
  for (const [index, analyte] of related.entries()) {
    const own = codeOf(analyte)
    const isNew = own && !panel.observationCodes.some(({ codes }) => codes.includes(own))
    // A new row stands where its analyte has its place.
    if (isNew)
      panel.observationCodes.splice(index, 0, {
        observationName: analyte.code?.text ?? own,
        codes: [own],
      })
  }
}

const timeOf = ({ collectionDate }: PanelResult) => Date.parse(collectionDate) || 0

/** The newest first. */
export const sortPanelResultsByDate = (first: PanelResult, second: PanelResult) =>
  timeOf(second) - timeOf(first)

/** Makes the tables of all panels from the sets of a patient. */
export const buildStructuredPanels = (sets: DiagnosticReport[]): StructuredPanels => {
  if (!sets.length) return { corePanels: [], otherPanels: [] }
  const corePanels = makeCorePanels()
  const otherPanels: LabPanel[] = []
  for (const set of sets) {
    const collectionDate = collectionDateOf(set)
    if (!collectionDate) continue
    const shared = {
      diagnosticReportId: set.id,
      collectionDate,
      transcribed: isTranscribed(set),
      zeltoOrdered: isZeltoOrdered(set),
      attachments: set.presentedForm ?? undefined,
    }
    for (const panel of set.result ?? []) {
      const { id, related } = panel
      if (!related) continue
      const column = { id, ...shared, observations: observationsOf(related) }
      if (!addToCorePanels(corePanels, column, related)) addToOtherPanels(otherPanels, column, panel)
    }
  }
  for (const { panelResults } of [...corePanels, ...otherPanels]) panelResults.sort(sortPanelResultsByDate)
  return { corePanels, otherPanels }
}
