/*
 * Gathers the texts of the lab results screen and the starting state of its panel checkboxes. Each
 * text pairs a key with English words through `staffMessage`, and a component such as
 * `WarningNote` reads it with `useMessageText`. The checkboxes are keyed by the panel names from
 * `corePanels`, so renaming a panel there also renames its checkbox here.
 */
import { staffMessage as message } from '../staffViews/staffMessage'
import {
  ALBUMIN_CREATININE_PANEL_NAME,
  C_PEPTIDE_PANEL_NAME,
  HBA1C_PANEL_NAME,
  LIPID_NMR_PANEL_NAME,
  LIPID_PANEL_NAME,
  METABOLIC_PANEL_NAME,
} from './model/corePanels'

/** The checkbox for all panels that aren't core panels. */
export const OTHER_PANEL_CHECKBOX_LABEL = 'Other Panels'

/** Which panels are selected at the start, by the names of their checkboxes, in the order in which those are shown. */
export const initialDisplayValues: Record<string, boolean> = {
  [HBA1C_PANEL_NAME]: true,
  [METABOLIC_PANEL_NAME]: true,
  [LIPID_PANEL_NAME]: true,
  [LIPID_NMR_PANEL_NAME]: true,
  [ALBUMIN_CREATININE_PANEL_NAME]: true,
  [C_PEPTIDE_PANEL_NAME]: true,
  [OTHER_PANEL_CHECKBOX_LABEL]: false,
}

/**
 * The name serves twice, as the end of the key and as the text: "Lipids" gives the key
 * `panelDisplayChooser.checkboxName.Lipids` with the text "Lipids". A renamed panel therefore gets
 * a new key, too.
 */
export const checkboxMessage = (name: string) => message(`panelDisplayChooser.checkboxName.${name}`, name)

/**
 * `as const` keeps the two texts as literal types. `viewAll` and `viewMostRecent` below reuse
 * them, so an edit here changes those messages as well.
 */
export const ResultViewOptions = { All: 'All results', MostRecent: 'Most recent results' } as const

/**
 * A key can't be derived from its property name: `mostRecentLabData`, for example, has the key
 * `mostRecentLabDataCellHeaderLabel`.
 */
export const labResultsMessages = {
  labResults: message('patientLabResults.headingMessages.labResults', 'Lab Results'),
  noResultsFound: message('patientLabResults.labResultMessages.noResultsFound', 'No lab results available'),
  loadingError: message(
    'patientLabResults.labResultMessages.loadingError',
    'Unable to load lab results for this patient. If this problem persists, please file a bug ticket.',
  ),
  showOtherPanels: message('patientLabResults.labResultMessages.showOtherPanels', 'Show Other Panels'),
  hideOtherPanels: message('patientLabResults.labResultMessages.hideOtherPanels', 'Hide Other Panels'),
  warningMessageLabErrors: message(
    'warningMessageLabErrors',
    "Data for non-Zelto ordered labs may contain errors. To review the lab, click on the column title link to download a pdf or to review the lab in the lab network's site.",
  ),
  zeltoOrdered: message('labResults.zeltoOrdered', 'Zelto'),
  nonZeltoOrdered: message('labResults.nonZeltoOrdered', 'Non-Zelto'),
  noResult: message('labResults.noResult', '—'),
  noResultsForPanel: message('labResults.noResultsForPanel', 'No results for this panel'),
  noResultsForDates: message('labResults.noResultsForDates', 'No results for these dates'),
  viewAll: message('labResults.viewFilterSelector.all', ResultViewOptions.All),
  viewMostRecent: message('labResults.viewFilterSelector.mostRecent', ResultViewOptions.MostRecent),
  mostRecentResult: message('labResults.mostRecentResultCellHeaderLabel', 'Result'),
  mostRecentLabData: message('mostRecentLabDataCellHeaderLabel', 'Date / Source'),
  deselectAll: message('panelDisplayChooser.deselectAll', 'Deselect All'),
  selectAll: message('panelDisplayChooser.selectAll', 'Select All'),
}
