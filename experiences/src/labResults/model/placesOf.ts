import { type LabObservation } from '@zelto/wire/labResults'
import {
  codeToCorePanelMap,
  LIPID_OR_CLINICAL_TRIAL_PANEL,
  LIPID_OR_LIPID_NMR_PANEL,
} from './codeToCorePanelMap'
import { LIPID_NMR_PANEL_NAME, LIPID_PANEL_NAME } from './corePanels'

/** Stands in place of a name for all panels that aren't core panels. */
export const OTHER_PANELS = 'otherPanels'

export const codeOf = ({ code }: LabObservation) => code?.coding?.[0]?.code ?? ''

/**
 * Tells in which tables a stored panel is shown: the names of core panels, or `OTHER_PANELS`. There may be several, since a
 * laboratory doesn't divide its values as these tables do. With a value that no core panel has a row for, the panel is also
 * among the other ones.
 */
export const placesOf = (analytes: LabObservation[]) => {
  const codes = analytes.map(codeOf).filter(Boolean)
  const panels = new Set(codes.map(code => codeToCorePanelMap.get(code) ?? OTHER_PANELS))
  if (!panels.size) return [OTHER_PANELS]
  const hasNmr = panels.has(LIPID_NMR_PANEL_NAME)
  const hasLipids = panels.has(LIPID_PANEL_NAME) || panels.has(LIPID_OR_LIPID_NMR_PANEL)
  return [...panels].map(panel => {
    if (panel === LIPID_OR_LIPID_NMR_PANEL) return hasNmr ? LIPID_NMR_PANEL_NAME : LIPID_PANEL_NAME
    if (panel === LIPID_OR_CLINICAL_TRIAL_PANEL) return hasLipids ? LIPID_PANEL_NAME : OTHER_PANELS
    return panel
  })
}
