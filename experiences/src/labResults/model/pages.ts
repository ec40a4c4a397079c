import { chunk } from '@zelto/utils/collections'
import { type PanelResult } from './LabPanel'

/** The number of columns that are visible at once. */
const COLUMNS_PER_PAGE = 5

/**
 * Splits a panel's columns into pages. With more than one page, the newest column is on all of them, so that staff can
 * compare the others with it. Without columns there is one empty page.
 */
export const splitIntoPages = (columns: PanelResult[]) => {
  if (columns.length <= COLUMNS_PER_PAGE) return [columns]
  const [newest, ...others] = columns
  return chunk(others, COLUMNS_PER_PAGE - 1).map(page => [newest!, ...page])
}
