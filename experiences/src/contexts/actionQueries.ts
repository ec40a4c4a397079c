import { gql } from '@zelto/utils/graphql'

/** Finds a person's open actions. Without a slug and an `actionContentId`, these are all of them. */
export const GET_ALL_ACTIONS = gql`
  query GetAllActions($zeltoId: String!, $slug: String, $actionContentId: String) {
    actions(
      zeltoId: $zeltoId
      slug: $slug
      actionContentId: $actionContentId
      filterHasSeries: true
      isActive: true
    ) {
      oneTimeActions {
        patientActionId
      }
    }
  }
`

// Nobody reads the answers of the mutations below. But GraphQL wants each of them to name some fields.

export const ASSIGN_ACTION_MUTATION = gql`
  mutation AssignAction($zeltoId: String!, $actionContentId: String!) {
    assignAction(zeltoId: $zeltoId, actionContentId: $actionContentId) {
      patientActionId
    }
  }
`

export const ASSIGN_SERIES_MUTATION = gql`
  mutation AssignSeries($zeltoId: String!, $seriesContentIds: [String]!) {
    assignSeries(zeltoId: $zeltoId, seriesContentIds: $seriesContentIds) {
      series {
        zeltoId
        statusCode
        statusReason
        seriesContentId
      }
    }
  }
`
