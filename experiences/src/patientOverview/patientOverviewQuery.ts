/*
 * Asks in one request for the facts and the readings from which the overview's texts and biomarker
 * rows are made.
 */
import { type DocumentNode, gql } from '@zelto/utils/graphql'

/**
 * The range applies to all three lists of readings, so it has to cover both weeks that
 * `splitWeeks` compares. The lists are named as in `BiomarkerRow`.
 */
export const GET_PATIENT_OVERVIEW_AND_OBSERVATIONS: DocumentNode = gql`
  query PatientOverviewAndObservations($id: ID!, $start: String!, $end: String!) {
    user(id: $id) {
      id
      baselineA1c {
        value {
          value
        }
        effective
      }
      dob
      eA1c {
        status
        upper
        lower
        estimatedValue
      }
      gender
      lastAppSession
      summaryStatementFreetext
      glucoseObservations(start: $start, end: $end) {
        effective
        value {
          value
        }
      }
      ketonesObservations(start: $start, end: $end) {
        effective
        value {
          value
        }
      }
      weightObservations(start: $start, end: $end) {
        effective
        value {
          value
        }
      }
      screeners {
        completedOn
      }
    }
  }
`
