import { gql, useMutation, useQuery } from '@zelto/utils/graphql'
import {
  type FhirQuestionnaire,
  type QuestionnaireResponseAnswer,
  type QuestionnaireResponseData,
} from '@zelto/wire/questionnaire'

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

export const useFetchFhirQuestionnaireData = (name: string, zeltoId: string) =>
  useQuery<{ questionnaire: FhirQuestionnaire | null }>(QUESTIONNAIRE, {
    variables: { name, zeltoId },
    // Whenever the cache is emptied, the form would be loaded anew, and close meanwhile.
    fetchPolicy: 'no-cache',
  })

export const useCreateFhirQuestionnaireResponse = () =>
  useMutation<QuestionnaireResponseAnswer, { requestData: QuestionnaireResponseData }>(CREATE_RESPONSE)
