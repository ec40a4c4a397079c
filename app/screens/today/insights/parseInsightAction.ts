import { type InsightAction } from '@zelto/wire/insights'

/** What the card shows of an insight. Undefined if it lacks a title or details. */
export const parseInsightAction = ({ title, details, iconUrl, ctaLink, ctaLabel }: InsightAction) =>
  title && details
    ? {
        title,
        details,
        iconUrl: iconUrl ?? undefined,
        ctaLink: ctaLink && ctaLabel ? { url: ctaLink, label: ctaLabel } : undefined,
      }
    : undefined

/** What analytics events tell of an insight. */
export const getInsightAnalyticsProperties = (insight?: InsightAction) =>
  insight
    ? {
        title: insight.title,
        details: insight.details,
        action_content_id: insight.actionContentId,
        category: insight.category,
        cta_link: insight.ctaLink,
        patient_action_id: insight.patientActionId,
      }
    : {}
