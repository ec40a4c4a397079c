import { type InsightCardModel } from '@zelto/components/cards/InsightCard'
import { type InsightAction } from '@zelto/wire/insights'
import { getCommonProperties } from '../../../analytics/events'

/** What an insight needs to be shown and rated. The weekly summary has insights without the other fields. */
export type ShownInsight = Pick<
  InsightAction,
  'patientActionId' | 'title' | 'details' | 'iconUrl' | 'ctaLink' | 'ctaLabel' | 'actionContentId'
> &
  Partial<Pick<InsightAction, 'category'>>

/** What the card shows of an insight. Undefined if it lacks a title or details. */
export const parseInsightAction = ({
  title,
  details,
  iconUrl,
  ctaLink,
  ctaLabel,
}: ShownInsight): InsightCardModel | undefined =>
  title && details
    ? {
        title,
        details,
        iconUrl: iconUrl ?? undefined,
        ctaLink: ctaLink && ctaLabel ? { url: ctaLink, label: ctaLabel } : undefined,
      }
    : undefined

/** What analytics events tell of an insight, and of the screen that it is on. */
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
