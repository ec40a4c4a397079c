import { type InsightCardModel } from '@zelto/components/cards/InsightCard'
import { type InsightAction } from '@zelto/wire/insights'
import { getCommonProperties } from '../../../analytics/events'

/** An insight with the fields that are shown, sent or logged. Those of the weekly summary have no category. */
export type ShownInsight = Pick<
  InsightAction,
  'patientActionId' | 'title' | 'details' | 'iconUrl' | 'ctaLink' | 'ctaLabel' | 'actionContentId'
> &
  Partial<Pick<InsightAction, 'category'>>

/** Converts an insight for its card. Returns undefined if it can't be shown, because the title or the details are missing. */
export const parseInsightAction = ({
  title,
  details,
  iconUrl,
  ctaLink,
  ctaLabel,
}: ShownInsight): InsightCardModel | undefined => {
  if (!title || !details) return undefined
  return {
    title,
    details,
    iconUrl: iconUrl ?? undefined,
    ctaLink: ctaLink && ctaLabel ? { url: ctaLink, label: ctaLabel } : undefined,
  }
}

/** The properties of analytics events about an insight on the screen with this id. */
export const getInsightAnalyticsProperties = (componentId: string, insight?: ShownInsight) => ({
  ...getCommonProperties(componentId),
  ...(insight && {
    title: insight.title,
    details: insight.details,
    action_content_id: insight.actionContentId,
    category: insight.category,
    cta_link: insight.ctaLink,
    patient_action_id: insight.patientActionId,
  }),
})
