import { type LabObservation } from '@zelto/wire/labResults'
import { LIPID_NMR_PANEL_NAME, LIPID_PANEL_NAME, makeCorePanels } from './corePanels'

/** Stands in place of a name for all panels that aren't core panels. */
export const OTHER_PANELS = 'otherPanels'

/** Total cholesterol, triglycerides, HDL and LDL. Both tables of lipids have a row for them. */
const SHARED_LIPID_CODES = ['2093-3', '2571-8', '2085-9', '13457-7']

const APOLIPOPROTEIN_B_CODE = '1884-6'

const corePanels = makeCorePanels()

/** The first core panel with a row for an analyte. */
const corePanelOf = (code: string) =>
  corePanels.find(({ observationCodes }) => observationCodes.some(({ codes }) => codes.includes(code)))?.name

export const codeOf = ({ code }: LabObservation) => code?.coding?.[0]?.code ?? ''

/**
 * Tells in which tables a stored panel is shown: the names of core panels, or `OTHER_PANELS`. A laboratory doesn't divide its
 * values as these tables do, so each value decides about one table, by what was measured with it:
 *
 * | the value                            | beside                 | belongs to   |
 * | ------------------------------------ | ---------------------- | ------------ |
 * | total cholesterol and the like       | what only an NMR gives | "Lipid NMR"  |
 * |                                      | anything else          | "Lipids"     |
 * | apolipoprotein B                     | other lipids           | "Lipids"     |
 * |                                      | no lipids, for a trial | other panels |
 * | another with a row in a core panel   |                        | this panel   |
 * | any other                            |                        | other panels |
 */
export const placesOf = (analytes: LabObservation[]) => {
  const codes = analytes.map(codeOf).filter(Boolean)
  const hasNmr = codes.some(code => corePanelOf(code) === LIPID_NMR_PANEL_NAME)
  const hasOtherLipids = codes.some(
    code => code !== APOLIPOPROTEIN_B_CODE && corePanelOf(code) === LIPID_PANEL_NAME,
  )
  const placeOf = (code: string) => {
    if (SHARED_LIPID_CODES.includes(code)) return hasNmr ? LIPID_NMR_PANEL_NAME : LIPID_PANEL_NAME
    if (code === APOLIPOPROTEIN_B_CODE) return hasOtherLipids ? LIPID_PANEL_NAME : OTHER_PANELS
    return corePanelOf(code) ?? OTHER_PANELS
  }
  return new Set(codes.length ? codes.map(placeOf) : [OTHER_PANELS])
}
