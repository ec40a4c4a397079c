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

/** The panel depends on what else was measured. These are no names of panels. */
export const LIPID_OR_LIPID_NMR_PANEL = 'lipidOrLipidNmrPanel'
export const LIPID_OR_CLINICAL_TRIAL_PANEL = 'lipidOrClinicalTrialPanel'

/** What both lipid panels measure. */
const SHARED = ['2093-3', '2571-8', '2085-9', '13457-7']
/** Clinical trials measure it, too. */
const APOLIPOPROTEIN_B = '1884-6'
/** No row shows it. */
const OTHER_C_PEPTIDE = '13037-7'

const codesOf = (rows: ObservationCodeSpec[]) => rows.flatMap(({ codes }) => codes)
const route = (codes: string[], panel: string) => new Map(codes.map(code => [code, panel]))

const lipidCodes = codesOf(lipidPanelObservationCodes)

export const sharedLipidObservationsMap = route(SHARED, LIPID_OR_LIPID_NMR_PANEL)

/** What only the lipid panel measures. */
export const lipidMap = route(
  lipidCodes.filter(code => !SHARED.includes(code) && code !== APOLIPOPROTEIN_B),
  LIPID_PANEL_NAME,
)

/** What only the NMR measures. */
export const lipidNmrMap = route(
  codesOf(lipidNmrPanelObservationCodes).filter(code => !lipidCodes.includes(code)),
  LIPID_NMR_PANEL_NAME,
)

/** Which core panel an analyte belongs to, by its code. */
export const codeToCorePanelMap = new Map([
  ...route(codesOf(hbA1cObservationCodes), HBA1C_PANEL_NAME),
  ...route(codesOf(metabolicPanelObservationCodes), METABOLIC_PANEL_NAME),
  ...lipidMap,
  ...lipidNmrMap,
  ...sharedLipidObservationsMap,
  ...route([APOLIPOPROTEIN_B], LIPID_OR_CLINICAL_TRIAL_PANEL),
  ...route(codesOf(albuminCreatininePanelObservationCodes), ALBUMIN_CREATININE_PANEL_NAME),
  ...route([...codesOf(cPeptidePanelObservationCodes), OTHER_C_PEPTIDE], C_PEPTIDE_PANEL_NAME),
])
