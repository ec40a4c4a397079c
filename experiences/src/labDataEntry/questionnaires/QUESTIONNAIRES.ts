import { type PanelQuestionnaire } from './buildQuestionnaire'
import {
  antiGadQuestionnaire,
  biometricQuestionnaire,
  clinicalTrialQuestionnaire,
  cmpQuestionnaire,
  cPeptideQuestionnaire,
  hbA1cQuestionnaire,
  hsCrpQuestionnaire,
  lipidQuestionnaire,
  microalbuminCreatinineQuestionnaire,
  nmrLipoprofileQuestionnaire,
  serumInsulinQuestionnaire,
  tshQuestionnaire,
} from './panelQuestionnaires'

/** The panels in the order of their checkboxes, each with the label of its checkbox. */
const PANELS = {
  a1c: ['A1C', hbA1cQuestionnaire],
  metabolicPanel: ['Metabolic Panel', cmpQuestionnaire],
  lipid: ['Lipids', lipidQuestionnaire],
  antiGad: ['GAD65 Antibody', antiGadQuestionnaire],
  cPeptide: ['C-Peptide', cPeptideQuestionnaire],
  hsCrp: ['hsCRP', hsCrpQuestionnaire],
  albuminCreatinine: ['Albumin/Creatinine, Urine', microalbuminCreatinineQuestionnaire],
  nmrLipoprofile: ['Lipid NMR', nmrLipoprofileQuestionnaire],
  serumInsulin: ['Serum Insulin', serumInsulinQuestionnaire],
  tsh: ['TSH', tshQuestionnaire],
  clinicalTrial: ['Clinical Trial', clinicalTrialQuestionnaire],
  biometric: ['Biometric', biometricQuestionnaire],
} satisfies Record<string, [label: string, questionnaire: PanelQuestionnaire]>

export type PanelKey = keyof typeof PANELS

const toPanelEntry = (key: string, [label, questionnaire]: [string, PanelQuestionnaire]) => {
  const { linkId } = questionnaire.item[0]
  return {
    displayMessage: { id: `patientLabDataEntry.labelMessage.${key}`, defaultMessage: label },
    /** The code of the panel: its link id without the slash. Most are LOINC codes. */
    loinc: linkId.slice(1),
    /** Connects the panel with its stored record (`byLinkId`). */
    linkId,
    questionnaire,
  }
}

/** All panels that the form has. Reports may contain others, which staff can't edit. */
export const QUESTIONNAIRES = Object.fromEntries(
  Object.entries(PANELS).map(([key, panel]) => [
    key,
    toPanelEntry(key, panel as [string, PanelQuestionnaire]),
  ]),
) as Record<PanelKey, ReturnType<typeof toPanelEntry>>

/** Returns the questionnaire of a panel, or undefined if the form doesn't have that panel. */
export const findQuestionnaire = (panelLinkId: string) =>
  Object.values(QUESTIONNAIRES).find(({ linkId }) => linkId === panelLinkId)?.questionnaire
