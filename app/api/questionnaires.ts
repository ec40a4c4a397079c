import { gql } from '@zelto/utils/graphql'
import {
  type FhirQuestionnaire,
  type QuestionnaireResponseAnswer,
  type QuestionnaireResponseData,
} from '@zelto/wire/questionnaire'
import { graphqlClient } from './graphqlClient'

const QUESTIONNAIRE = gql`
  query FetchFhirQuestionnaire($name: String!, $zeltoId: String!) {
    questionnaire(name: $name, zeltoId: $zeltoId) {
      fhirJson
      initialAnswers {
        linkId
        answer
      }
    }
  }
`

const CREATE_RESPONSE = gql`
  mutation CreateFhirQuestionnaireResponse($requestData: CreateQuestionnaireResponseInput!) {
    createQuestionnaireResponse(requestData: $requestData) {
      id
    }
  }
`

/**
 * Loads a questionnaire by its name, with the answers that the back end already knows of this person. Null if there is none.
 */
export const getQuestionnaire = async (name: string, zeltoId: string) => {
  const { data } = await graphqlClient.query<{ questionnaire: FhirQuestionnaire | null }>({
    query: QUESTIONNAIRE,
    variables: { name, zeltoId },
    fetchPolicy: 'no-cache',
  })
  return data?.questionnaire
}

/** Sends the answers of a questionnaire. Returns the id under which they are stored, or undefined if the answer has none. */
export const answerQuestionnaire = async (requestData: QuestionnaireResponseData) => {
  const { data } = await graphqlClient.mutate<QuestionnaireResponseAnswer>({
    mutation: CREATE_RESPONSE,
    variables: { requestData },
  })
  return data?.createQuestionnaireResponse?.id
}
