import { parseISO } from '@zelto/utils/dates'
import { type AssignedAction, type JourneyAction } from '@zelto/wire/contentActions'
import { contentText, optionalText } from './contentText'
import { type SingleAction } from './SingleAction'

const DAY_LENGTH = 'yyyy-MM-dd'.length

const dateOf = (text: string | null | undefined) => (text ? new Date(text) : undefined)

/** `seriesContentId` is that of the series which it belongs to, if it does. */
export const parseSingleAction = (
  raw: AssignedAction & Partial<JourneyAction>,
  seriesContentId?: string,
): SingleAction => {
  const id = raw.actionContentId + (seriesContentId ?? raw.patientActionId ?? '')
  const endDay = raw.endDateUtc?.slice(0, DAY_LENGTH) ?? ''
  return {
    id,
    contentId: raw.actionContentId,
    backendId: raw.patientActionId ?? undefined,
    actionType: raw.contentType ?? undefined,
    type: raw.type ?? undefined,
    title: contentText('actionTitle', id, raw.title),
    timeToComplete: raw.minutesToComplete ?? undefined,
    whatDetails: optionalText('whatDetails', id, raw.whatDetails),
    whenDetails: optionalText('whenDetails', id, raw.whenDetails),
    createdAt: dateOf(raw.createdOnUtc),
    updatedAt: dateOf(raw.updatedOnUtc),
    endDate: endDay.length === DAY_LENGTH ? parseISO(endDay) : undefined,
    ctaLink: raw.ctaLink ?? undefined,
    ctaLabel: optionalText('actionLabel', id, raw.ctaLabel),
    calloutText: optionalText('calloutText', id, raw.calloutText),
    disableManualCompletion: raw.disableManualCompletion ?? undefined,
    slug: raw.slug ?? undefined,
    reviewText: optionalText('reviewText', id, raw.rereviewLabel),
    reviewEnabled: raw.enableRereview ?? undefined,
  }
}
