import { type Versions } from '@zelto/utils/merge'
import { type LabAttachment } from '@zelto/wire/labResults'

/** A file that staff have just chosen has no `url` until it is stored. */
const isNew = ({ url }: LabAttachment) => !url

const isStoredIn = (files: LabAttachment[], file: LabAttachment) => files.some(({ url }) => url === file.url)

/**
 * Merges the files of a report. Files are added and removed, but never edited, so there are no conflicts: the result has the
 * files in the form, without those that a colleague has removed, and the files that a colleague has added.
 *
 * A save without a response may have stored the new files in the form already (`sent`). They are then sent again, and replace
 * their stored copies, which have the same titles. A colleague's new file with such a title looks like a copy, too, and is
 * replaced.
 */
export const mergeFiles = ({ base, mine, theirs, sent = [] }: Versions<LabAttachment[]>) => {
  const sentTitles = sent.flatMap(files => files.filter(isNew)).map(({ title }) => title)
  const filesInForm = mine.filter(file => isNew(file) || isStoredIn(theirs, file))
  const addedByColleague = theirs.filter(file => !isStoredIn(base, file) && !sentTitles.includes(file.title))
  return [...filesInForm, ...addedByColleague]
}
