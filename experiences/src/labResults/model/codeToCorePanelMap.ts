import {
  ALBUMIN_CREATININE_PANEL_NAME,
  albuminCreatininePanelObservationCodes,
  C_PEPTIDE_PANEL_NAME,
  cPeptidePanelObservationCodes,
  HBA1C_PANEL_NAME,
  hbA1cObservationCodes,
  LIPID_NMR_PANEL_NAME,
  LIPID_PANEL_NAME,
  lipidNmrPanelObservationCodes,
  lipidPanelObservationCodes,
  METABOLIC_PANEL_NAME,
  metabolicPanelObservationCodes,
} from './corePanels'
import { type ObservationCodeSpec } from './LabPanel'

// The table of some lipids depends on what else was measured with them. In place of its name they have one of these, and
// `placesOf.ts` chooses the table.

/** "Lipid NMR" beside what only an NMR measures, and else "Lipids". */
export const LIPID_OR_LIPID_NMR_PANEL = 'lipidOrLipidNmrPanel'
/** "Lipids" beside other lipids. Alone it belongs to a clinical trial, which is no core panel. */
export const LIPID_OR_CLINICAL_TRIAL_PANEL = 'lipidOrClinicalTrialPanel'

/** Total cholesterol, triglycerides, HDL and LDL. */
const SHARED_LIPID_CODES = ['2093-3', '2571-8', '2085-9', '13457-7']

const APOLIPOPROTEIN_B_CODE = '1884-6'

const codesOf = (rows: ObservationCodeSpec[]) => rows.flatMap(({ codes }) => codes)
const withPanel = (codes: string[], panel: string) => codes.map(code => [code, panel] as const)

/** Which core panel an analyte belongs to, by its code. Of several entries for a code the last one counts. */
export const codeToCorePanelMap = new Map([
  ...withPanel(codesOf(hbA1cObservationCodes), HBA1C_PANEL_NAME),
  ...withPanel(codesOf(metabolicPanelObservationCodes), METABOLIC_PANEL_NAME),
  ...withPanel(codesOf(lipidNmrPanelObservationCodes), LIPID_NMR_PANEL_NAME),
  ...withPanel(codesOf(lipidPanelObservationCodes), LIPID_PANEL_NAME),
  ...withPanel(SHARED_LIPID_CODES, LIPID_OR_LIPID_NMR_PANEL),
  ...withPanel([APOLIPOPROTEIN_B_CODE], LIPID_OR_CLINICAL_TRIAL_PANEL),
  ...withPanel(codesOf(albuminCreatininePanelObservationCodes), ALBUMIN_CREATININE_PANEL_NAME),
  ...withPanel(codesOf(cPeptidePanelObservationCodes), C_PEPTIDE_PANEL_NAME),
])
