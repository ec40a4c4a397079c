import { compact } from '@zelto/utils/collections'
import { changedBy, type Versions, versionsOf } from '@zelto/utils/merge'
import { type DiagnosticReport, type LabAttachment, type LabObservation } from '@zelto/wire/labResults'
import { byLinkId } from './byLinkId'
import { contentOf, measuredIn } from './contentOf'

/** Whose version counts where both have changed the same thing. */
type LastWord = 'mine' | 'theirs'

/** Gives the version that counts. Two versions are the same if `read` gives the same for them. */
const choose = <Value>(
  versions: Versions<Value>,
  read: (version: Value) => unknown,
  lastWord: LastWord,
): Value => {
  const by = changedBy(versionsOf(versions, read))
  if (by === 'both') return versions[lastWord]
  return by === 'me' ? versions.mine : versions.theirs
}

/**
 * Merges a panel, or one of its values. It is undefined in the versions that don't have it.
 *
 * If one of the two people has taken off a panel, and the other has changed a value in it, the panel stays as a whole or not
 * at all: nobody wants only some of its values.
 */
const mergeObservation = (
  versions: Versions<LabObservation | undefined>,
  lastWord: LastWord,
): LabObservation | undefined => {
  const { mine, theirs } = versions
  const isPanelInBoth = mine?.related?.length && theirs?.related?.length
  if (!isPanelInBoth) return choose(versions, measuredIn, lastWord)
  const values = versionsOf(versions, panel => panel?.related ?? [])
  return { ...theirs, related: mergeObservations(values, lastWord) }
}

/** Merges the panels of a report, or the values of a panel. */
const mergeObservations = (versions: Versions<LabObservation[]>, lastWord: LastWord): LabObservation[] => {
  const found = versionsOf(versions, byLinkId)
  const linkIds = new Set([...found.mine.keys(), ...found.theirs.keys()])
  const merged = [...linkIds].map(linkId => {
    const observation = versionsOf(found, observations => observations.get(linkId))
    return mergeObservation(observation, lastWord)
  })
  // Each of the two people may have taken off what the other has left. An empty list is no result.
  return merged.some(Boolean) ? compact(merged) : versions[lastWord]
}

/**
 * Merges the copies of the laboratory's report: takes those in the form, without what a colleague has removed, and adds what
 * a colleague has added. A file is never changed, so there is nothing to dispute.
 *
 * A new file in the form has no address yet. An earlier save that got no answer (`sent`) may have stored it. So a stored file
 * with the same title counts as the same file, and is not added again.
 */
const mergeFiles = ({ base, mine, theirs, sent = [] }: Versions<LabAttachment[]>) => {
  const isIn = (files: LabAttachment[], file: LabAttachment) => files.some(({ url }) => url === file.url)
  const isNew = ({ url }: LabAttachment) => !url
  const sentTitles = sent.flatMap(files => files.filter(isNew)).map(({ title }) => title)
  const isFromColleague = (file: LabAttachment) => !isIn(base, file) && !sentTitles.includes(file.title)
  return [...mine.filter(file => isNew(file) || isIn(theirs, file)), ...theirs.filter(isFromColleague)]
}

/** Puts into the stored report (`theirs`) what was changed in the form (`mine`). */
export const mergeReports = (versions: Versions<DiagnosticReport>, lastWord: LastWord): DiagnosticReport => {
  // What a report lacks may come as null. It isn't sent at all.
  const chooseField = <Field extends 'effectiveDateTime' | 'performer' | 'contained'>(field: Field) =>
    choose(versions, contentOf[field], lastWord)[field] ?? undefined
  const files = versionsOf(versions, ({ presentedForm }) => presentedForm ?? [])
  const mayHaveFiles = [versions.mine, versions.theirs].some(({ presentedForm }) => presentedForm)
  const panels = versionsOf(versions, ({ result }) => result ?? [])
  return {
    ...versions.theirs,
    effectiveDateTime: chooseField('effectiveDateTime'),
    performer: chooseField('performer'),
    contained: chooseField('contained'),
    presentedForm: mayHaveFiles ? mergeFiles(files) : undefined,
    result: mergeObservations(panels, lastWord),
  }
}
