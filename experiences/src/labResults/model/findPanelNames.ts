import { compact } from '@zelto/utils/collections'
import { type LabObservation } from '@zelto/wire/labResults'
import { LIPID_NMR_PANEL_NAME, LIPID_PANEL_NAME, makeCorePanels } from './corePanels'
import { wordsOf } from './readValue'
import { isWithdrawn } from './resultVersions'

/** The result of `findPanelNames` for analytes that have no row in a core panel. */
export const OTHER_PANELS = 'otherPanels'

/** Total cholesterol, triglycerides, HDL and LDL. Both core panels of lipids have rows for them. */
const SHARED_LIPID_CODES = ['2093-3', '2571-8', '2085-9', '13457-7']

const APOLIPOPROTEIN_B_CODE = '1884-6'

const corePanels = makeCorePanels()

/** Returns the name of the core panel that has a row for this code. If both panels of lipids have one, it's "Lipids". */
const findCorePanelName = (code: string) => {
  const names = corePanels
    .filter(({ observationCodes }) => observationCodes.some(({ codes }) => codes.includes(code)))
    .map(({ name }) => name)
  return names.includes(LIPID_PANEL_NAME) ? LIPID_PANEL_NAME : names[0]
}

/**
 * Returns the code of an analyte, or an empty text if it has none. Many laboratories also send a code of their own. Of several
 * codes, the first one counts that has a row in a core panel.
 */
export const getCode = ({ code }: LabObservation) => {
  const codes = compact((code?.coding ?? []).map(coding => coding.code))
  return codes.find(findCorePanelName) ?? codes[0] ?? ''
}

/** Returns the name of a report, a panel or an analyte: its words or, if it has none, its code. */
export const nameOf = (named: Pick<LabObservation, 'code'>) => wordsOf(named.code) || getCode(named)

/** Whether two codes stand for the same analyte: they are equal, or a core panel has them in the same row. */
export const isSameAnalyte = (first: string, second: string) =>
  first === second ||
  corePanels.some(({ observationCodes }) =>
    observationCodes.some(({ codes }) => codes.includes(first) && codes.includes(second)),
  )

/**
 * Returns the names of the core panels in which a panel of a laboratory is shown, or `OTHER_PANELS`. A laboratory may group
 * its analytes in another way than our core panels, so each analyte is looked up alone:
 *
 * | analyte                              | other analytes of the same panel     | shown in        |
 * | ------------------------------------ | ------------------------------------ | --------------- |
 * | one of `SHARED_LIPID_CODES`          | any that only "Lipid NMR" has        | "Lipid NMR"     |
 * |                                      | none of those                        | "Lipids"        |
 * | apolipoprotein B                     | any that "Lipids" has                | "Lipids"        |
 * |                                      | none of those, as in clinical trials | other panels    |
 * | any other with a row in a core panel |                                      | that core panel |
 * | any other                            |                                      | other panels    |
 *
 * So the analytes of one panel may be spread over several tables. A withdrawn analyte gets no table, but still counts as one of
 * the others, or these would move to another table.
 */
export const findPanelNames = (analytes: LabObservation[]) => {
  const codes = compact(analytes.map(getCode))
  const hasNmrAnalyte = codes.some(code => findCorePanelName(code) === LIPID_NMR_PANEL_NAME)
  const hasOtherLipid = codes.some(
    code => code !== APOLIPOPROTEIN_B_CODE && findCorePanelName(code) === LIPID_PANEL_NAME,
  )

  const findPanelName = (code: string) => {
    if (SHARED_LIPID_CODES.includes(code)) return hasNmrAnalyte ? LIPID_NMR_PANEL_NAME : LIPID_PANEL_NAME
    if (code === APOLIPOPROTEIN_B_CODE) return hasOtherLipid ? LIPID_PANEL_NAME : OTHER_PANELS
    return findCorePanelName(code) ?? OTHER_PANELS
  }
  const validCodes = compact(analytes.filter(analyte => !isWithdrawn(analyte)).map(getCode))
  return new Set(validCodes.length ? validCodes.map(findPanelName) : [OTHER_PANELS])
}
