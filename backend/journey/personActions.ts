import { randomUUID } from 'node:crypto'
import type { AssignedAction, AssignedSeries } from '@zelto/wire/contentActions'
import { timeDaysAgo } from '../sampleDates'
import type { ActionContent, SeriesContent } from './content'

/** An action that a person has. In a series, those after the current one have no `patientActionId` yet. */
export interface PersonAction extends AssignedAction {
  /** Whether the person gets a new habit when they complete this action. */
  bringsHabit?: boolean
}

export interface PersonSeries extends AssignedSeries {
  oneTimeActions: PersonAction[]
}

/** Assigns an action: combines what the care team has written about it with a person's own fields. */
export const toPersonAction = (
  { id, title, contentType, minutes, what, when, link, label }: ActionContent,
  overrides?: Partial<PersonAction>,
): PersonAction => ({
  patientActionId: randomUUID(),
  actionContentId: id,
  type: 'checkmark',
  title,
  contentType,
  minutesToComplete: minutes,
  whatDetails: what,
  whenDetails: when,
  ctaLink: link,
  ctaLabel: label,
  createdOnUtc: timeDaysAgo(3, 9).toISOString(),
  ...overrides,
})

/** Assigns a series, of which the person has already completed some actions. */
export const toPersonSeries = ({ id, title, actions }: SeriesContent, completedCount = 0): PersonSeries => ({
  patientSeriesId: randomUUID(),
  seriesContentId: id,
  title,
  oneTimeActions: actions.map((action, index) =>
    toPersonAction(action, {
      ...(index > completedCount && { patientActionId: null }),
      ...(index < completedCount && { endDateUtc: timeDaysAgo(1, 18).toISOString() }),
    }),
  ),
})
