import { type LabObservation } from '@zelto/wire/labResults'
import { getCode } from '../../labResults/model/findPanelNames'
import { QUESTIONNAIRES } from '../questionnaires/QUESTIONNAIRES'

// A link id connects a stored panel or value with its place in the form: each panel and each question there has one. The id is
// a slash and the code of the panel or the value.

/**
 * The link ids of panels by their names, for stored panels without a code. The map also serves for stored values: a panel such
 * as "HbA1c" has a single value, with the same link id.
 */
const LINK_IDS_BY_NAME = new Map([
  ...Object.values(QUESTIONNAIRES).map(
    ({ questionnaire, linkId }) => [questionnaire.item[0].text, linkId] as const,
  ),
  // Other names under which reports are stored.
  ['HbA1c', QUESTIONNAIRES.a1c.linkId],
  ['GAD65 Ab Ser', QUESTIONNAIRES.antiGad.linkId],
  ['hsCRP', QUESTIONNAIRES.hsCrp.linkId],
])

/** Without a code or a known name, the name itself is the link id. The form has no place for such an observation. */
const linkIdOf = (observation: LabObservation) => {
  const code = getCode(observation)
  if (code) return `/${code}`
  const name = observation.code?.text ?? ''
  return LINK_IDS_BY_NAME.get(name) ?? name
}

/** Returns the panels of a report, or the values of a panel, by their link ids. All of them are in the map. */
export const byLinkId = (observations?: LabObservation[] | null) => {
  const observationsByLinkId = new Map<string, LabObservation>()
  for (const observation of observations ?? []) {
    let linkId = linkIdOf(observation)
    // The form can only show one observation for each link id, which is the first. The others get a link id that isn't in the
    // form, so they stay unchanged when the report is saved.
    while (observationsByLinkId.has(linkId)) linkId += ' (another)'
    observationsByLinkId.set(linkId, observation)
  }
  return observationsByLinkId
}
