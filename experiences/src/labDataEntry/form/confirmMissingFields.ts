import { confirmInBrowser } from '@zelto/platform/confirmation'

/** A longer list would make the dialog higher than the screen, so it gets commas in place of line breaks. */
const MAX_LINES = 20

/** Asks staff whether to save a report in which these fields are empty. Returns whether they agree. */
export const confirmMissingFields = (fieldNames: string[]) => {
  const list = fieldNames.join(fieldNames.length > MAX_LINES ? ', ' : '\n')
  return confirmInBrowser(
    `The following lab field(s) are missing for this patient. To continue saving, click "OK":\n\n${list}`,
  )
}
