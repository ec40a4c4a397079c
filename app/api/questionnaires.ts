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

/** Gives a questionnaire by its name, with what is known of the person's answers, if the back end has it. */
export const getQuestionnaire = async (name: string, zeltoId: string) => {
  const { data } = await graphqlClient.query<{ questionnaire: FhirQuestionnaire | null }>({
    query: QUESTIONNAIRE,
    variables: { name, zeltoId },
    fetchPolicy: 'no-cache',
  })
  return data?.questionnaire
}

/** Sends an answered questionnaire. Gives the id that it gets. */
export const answerQuestionnaire = async (requestData: QuestionnaireResponseData) => {
  const { data } = await graphqlClient.mutate<QuestionnaireResponseAnswer>({
    mutation: CREATE_RESPONSE,
    variables: { requestData },
  })
  return data?.createQuestionnaireResponse?.id
}
