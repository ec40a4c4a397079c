import { parseISO } from '@zelto/utils/dates'
import { type AssignedAction, type JourneyAction } from '@zelto/wire/contentActions'
import { contentText, optionalText } from './contentText'
import { type SingleAction } from './SingleAction'

const DAY_LENGTH = 'yyyy-MM-dd'.length

const parseTime = (text: string | null | undefined) => (text ? new Date(text) : undefined)

/**
 * Keeps only the day of an end date. The app doesn't show when an action was completed: an `endDate` only says that it was.
 * Shorter texts are no dates.
 */
const parseEndDate = (text: string | null | undefined) => {
  const day = text?.slice(0, DAY_LENGTH) ?? ''
  return day.length === DAY_LENGTH ? parseISO(day) : undefined
}

/**
 * Converts an action from the form in which the back end sends it. For an action of a series, `seriesContentId` is the id of
 * the series' content. As a part of the `id` it makes an assigned action and the same action in the treatment journey equal.
 */
export const parseSingleAction = (
  raw: AssignedAction & Partial<JourneyAction>,
  seriesContentId?: string,
): SingleAction => {
  const id = raw.actionContentId + (seriesContentId ?? raw.patientActionId ?? '')
  return {
    id,
    contentId: raw.actionContentId,
    backendId: raw.patientActionId ?? undefined,
    // The kind of content, such as "video".
    actionType: raw.contentType ?? undefined,
    // What completes the action, such as "questionnaire".
    type: raw.type ?? undefined,
    title: contentText('actionTitle', id, raw.title),
    timeToComplete: raw.minutesToComplete ?? undefined,
    whatDetails: optionalText('whatDetails', id, raw.whatDetails),
    whenDetails: optionalText('whenDetails', id, raw.whenDetails),
    createdAt: parseTime(raw.createdOnUtc),
    updatedAt: parseTime(raw.updatedOnUtc),
    endDate: parseEndDate(raw.endDateUtc),
    ctaLink: raw.ctaLink ?? undefined,
    ctaLabel: optionalText('actionLabel', id, raw.ctaLabel),
    calloutText: optionalText('calloutText', id, raw.calloutText),
    disableManualCompletion: raw.disableManualCompletion ?? undefined,
    slug: raw.slug ?? undefined,
    reviewText: optionalText('reviewText', id, raw.rereviewLabel),
    reviewEnabled: raw.enableRereview ?? undefined,
  }
}
