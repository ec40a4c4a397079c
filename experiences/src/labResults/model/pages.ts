import { chunk } from '@zelto/utils/collections'
import { type PanelResult } from './LabPanel'

/** How many columns are shown at once. */
const COLUMNS = 5

/** The columns of each page. If there are several, the newest column stands on all of them. */
export const pagesOf = (columns: PanelResult[]) => {
  if (columns.length <= COLUMNS) return [columns]
  const [newest, ...others] = columns
  return chunk(others, COLUMNS - 1).map(page => [newest!, ...page])
}
