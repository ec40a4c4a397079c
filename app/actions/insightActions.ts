import { gql, type GraphQLClient } from '@zelto/utils/graphql'
import { type MarkActionData } from '@zelto/wire/contentActions'
import {
  type EndActionData,
  type EndPatientActionInput,
  type InsightAction,
  type InsightsActionsData,
} from '@zelto/wire/insights'
import { sendMutation } from './sendMutation'

const GET_INSIGHTS_ACTIONS = gql`
  query GetInsightsActions($zeltoId: String!, $location: String!) {
    actions(zeltoId: $zeltoId, isActive: true, location: $location) {
      insightsActions {
        patientActionId
        title
        details
        location
        defaultDaysActive
        category
        iconUrl
        ctaLink
        ctaLabel
        createdOnUtc
        updatedOnUtc
        type
        actionContentId
        startDateUtc
        endDateUtc
      }
    }
  }
`

const COMPLETE_INSIGHTS_ACTION_MUTATION = gql`
  mutation MarkAction(
    $zeltoId: String!
    $patientActionId: String!
    $entityValue: String!
    $completedOnUtc: String!
    $entityType: String!
  ) {
    markAction(
      zeltoId: $zeltoId
      entityType: $entityType
      entityValue: $entityValue
      patientActionId: $patientActionId
      completedOnUtc: $completedOnUtc
      userTimezone: "UTC"
    ) {
      patientActionId
    }
  }
`

const END_ACTION = gql`
  mutation EndAction($requestData: EndPatientActionInput!) {
    endAction(requestData: $requestData) {
      patientActionId
      endDateUtc
    }
  }
`

/** The `location` of the insights for Today. Each screen only shows those of its own location. */
export const TODAY_LOCATION = 'insights'

/** Loads the insights for a location: short messages for the patient about their readings and habits. Never uses the cache. */
export const queryInsights = (gqlClient: GraphQLClient, zeltoId: string, location = TODAY_LOCATION) =>
  gqlClient.query<InsightsActionsData>({
    query: GET_INSIGHTS_ACTIONS,
    variables: { zeltoId, location },
    fetchPolicy: 'no-cache',
  })

type InsightOfPatient = Partial<Pick<InsightAction, 'patientActionId'>> & { zeltoId: string | null }

/**
 * Sends the patient's opinion of an insight. `entityValue` is the opinion, and `entityType` says where they saw the insight.
 * Never rejects; resolves to undefined after a failure.
 */
export const insightsFeedbackMutation = (
  { zeltoId, patientActionId }: InsightOfPatient,
  entityValue: string,
  entityType?: string,
) =>
  sendMutation<MarkActionData>(
    COMPLETE_INSIGHTS_ACTION_MUTATION,
    { zeltoId, patientActionId, entityValue, entityType, completedOnUtc: new Date().toISOString() },
    'Error creating action completion for insight action',
  )

/** Ends an insight, so that it is no longer shown. Never rejects, but resolves to whether that has succeeded. */
export const endInsight = async ({
  zeltoId,
  patientActionId,
  startDateUtc,
}: Omit<EndPatientActionInput, 'endDateUtc'>) => {
  const requestData: EndPatientActionInput = {
    zeltoId,
    patientActionId,
    startDateUtc,
    endDateUtc: new Date().toISOString(),
  }
  const data = await sendMutation<EndActionData>(END_ACTION, { requestData }, 'Error ending insight action')
  return !!data?.endAction?.patientActionId
}
