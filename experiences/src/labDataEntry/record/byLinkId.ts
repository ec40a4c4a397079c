import { type LabObservation } from '@zelto/wire/labResults'
import { QUESTIONNAIRES } from '../questionnaires/QUESTIONNAIRES'

/**
 * For panels that are stored with a name, but without a code. Most of them have a single value with the same name and the
 * same link id, so a value without a code is found here, too.
 */
const LINK_IDS_BY_NAME = new Map([
  ...Object.values(QUESTIONNAIRES).map(
    ({ questionnaire, linkId }) => [questionnaire.item[0].text, linkId] as const,
  ),
  ['HbA1c', QUESTIONNAIRES.a1c.linkId],
  ['GAD65 Ab Ser', QUESTIONNAIRES.antiGad.linkId],
  ['hsCRP', QUESTIONNAIRES.hsCrp.linkId],
])

/** A questionnaire has a link id for each panel and each question: a slash and the code. */
const linkIdOf = ({ code }: LabObservation) => {
  const [coding] = code?.coding ?? []
  if (coding) return `/${coding.code}`
  const name = code?.text ?? ''
  return LINK_IDS_BY_NAME.get(name) ?? name
}

/** Finds the panels of a report, or the values of a panel, by their link ids. */
export const byLinkId = (observations?: LabObservation[] | null) => {
  const found = new Map<string, LabObservation>()
  for (const observation of observations ?? []) {
    let linkId = linkIdOf(observation)
    // If several have the same link id, the form shows the first. The others get ids that the form doesn't know, and so stay
    // as they are stored.
    while (found.has(linkId)) linkId += ' (another)'
    found.set(linkId, observation)
  }
  return found
}
