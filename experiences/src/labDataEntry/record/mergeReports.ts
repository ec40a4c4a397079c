import { compact } from '@zelto/utils/collections'
import { changedBy, type Versions, versionsOf } from '@zelto/utils/merge'
import { type DiagnosticReport, type LabAttachment, type LabObservation } from '@zelto/wire/labResults'
import { byLinkId } from './byLinkId'
import { contentOf, contentOfObservation } from './contentOf'

/** The version that wins where staff and a colleague have both changed the same thing. */
type Winner = 'mine' | 'theirs'

/** Picks the version that has changed. `readContent` returns what has to differ for that. */
const pickVersion = <Value>(
  versions: Versions<Value>,
  readContent: (version: Value) => unknown,
  winner: Winner,
): Value => {
  const whoChanged = changedBy(versionsOf(versions, readContent))
  if (whoChanged === 'both') return versions[winner]
  return whoChanged === 'me' ? versions.mine : versions.theirs
}

/**
 * Merges a panel, or one of its values. Versions without it are undefined.
 *
 * A panel that is in both reports is merged value by value. If one person has removed it and the other has changed a value in
 * it, then the whole panel stays or goes, because a panel with only the changed values would be incomplete.
 */
const mergeObservation = (
  versions: Versions<LabObservation | undefined>,
  winner: Winner,
): LabObservation | undefined => {
  const { mine, theirs } = versions
  const isPanelInBoth = mine?.related?.length && theirs?.related?.length
  if (!isPanelInBoth) return pickVersion(versions, contentOfObservation, winner)

  const values = versionsOf(versions, panel => panel?.related ?? [])
  return { ...theirs, related: mergeObservations(values, winner) }
}

/** Merges the panels of a report, or the values of a panel. */
const mergeObservations = (versions: Versions<LabObservation[]>, winner: Winner): LabObservation[] => {
  const byId = versionsOf(versions, byLinkId)
  const linkIds = new Set([...byId.mine.keys(), ...byId.theirs.keys()])
  const merged = [...linkIds].map(linkId => {
    const observation = versionsOf(byId, observations => observations.get(linkId))
    return mergeObservation(observation, winner)
  })
  const remaining = compact(merged)
  // Nothing remains if each person has removed what the other has kept. A report can't be empty, so one version wins as a whole.
  return remaining.length ? remaining : versions[winner]
}

/**
 * Merges the files of a report: the files in the form, without those that a colleague has removed, and the files that a
 * colleague has added. Files are never edited, so there are no conflicts.
 *
 * New files in the form have no `url` yet. An earlier save without a response (`sent`) may have stored them already, with a
 * `url`. Such a copy is left out, and replaced by the file in the form. Only its title shows that it is a copy, so a colleague's
 * new file with the same title is replaced, too.
 */
const mergeFiles = ({ base, mine, theirs, sent = [] }: Versions<LabAttachment[]>) => {
  const isNew = ({ url }: LabAttachment) => !url
  const isStoredIn = (files: LabAttachment[], file: LabAttachment) =>
    files.some(({ url }) => url === file.url)
  const sentTitles = sent.flatMap(files => files.filter(isNew)).map(({ title }) => title)

  const filesInForm = mine.filter(file => isNew(file) || isStoredIn(theirs, file))
  const addedByColleague = theirs.filter(file => !isStoredIn(base, file) && !sentTitles.includes(file.title))
  return [...filesInForm, ...addedByColleague]
}

/**
 * Merges the versions of a report:
 *
 * - `base`: as it was stored when staff opened it
 * - `mine`: as it is in the form now
 * - `theirs`: as it is stored now. The changes from `base` to `mine` are put into this version.
 * - `sent`: as earlier saves have sent it, without getting a response. If `theirs` is the same as one of these, then it was stored
 *   by this form, and doesn't count as a colleague's change.
 */
export const mergeReports = (versions: Versions<DiagnosticReport>, winner: Winner): DiagnosticReport => {
  // The website returns null for an empty field, but a request has to leave it out.
  const mergeField = <Field extends 'effectiveDateTime' | 'performer' | 'contained'>(field: Field) =>
    pickVersion(versions, contentOf[field], winner)[field] ?? undefined

  const files = versionsOf(versions, ({ presentedForm }) => presentedForm ?? [])
  const hasFileList = !!versions.mine.presentedForm || !!versions.theirs.presentedForm
  const panels = versionsOf(versions, ({ result }) => result ?? [])
  return {
    ...versions.theirs,
    effectiveDateTime: mergeField('effectiveDateTime'),
    performer: mergeField('performer'),
    contained: mergeField('contained'),
    presentedForm: hasFileList ? mergeFiles(files) : undefined,
    result: mergeObservations(panels, winner),
  }
}
