import { compact } from '@zelto/utils/collections'
import { changedBy, type Versions, versionsOf } from '@zelto/utils/merge'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { byLinkId } from './byLinkId'
import { contentOf, contentOfObservation } from './contentOf'
import { mergeFiles } from './mergeFiles'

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
