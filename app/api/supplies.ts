import { gql, useQuery } from '@zelto/utils/graphql'
import {
  type RequestSuppliesForm,
  type SuppliesRequestAnswer,
  type SuppliesRequestData,
} from '@zelto/wire/supplies'
import { graphqlClient } from './graphqlClient'

// The back end knows both queries by the same name.

const FORM = gql`
  query FetchRequestSupplies($zeltoId: String!) {
    requestSuppliesForm(zeltoId: $zeltoId) {
      zeltoId
      versionId
      firstName
      lastName
      adaptedOn
      address {
        street1
        street2
        city
        state
        zip
      }
      devices {
        id
        model
        status
        type
      }
      questionnaireId
      currentPlanDefinitionName
    }
  }
`

const USER_DETAILS = gql`
  query FetchRequestSupplies($zeltoId: String!) {
    requestSuppliesForm(zeltoId: $zeltoId) {
      zeltoId
      nativeSupplyRequestFormEnabled
      participantType
      releaseStatus {
        isInRelease
        isUserActive
      }
    }
  }
`

const CREATE_REQUEST = gql`
  mutation CreateSuppliesRequest($requestData: CreateSuppliesRequestInput!) {
    createSuppliesRequest(requestData: $requestData) {
      supplyRequestId
    }
  }
`

type UserDetail = 'nativeSupplyRequestFormEnabled' | 'participantType' | 'releaseStatus'

// Both read other fields of the same record. In the cache each would replace what the other has read.
const fetchPolicy = 'no-cache'

/** What the form for supplies starts with, if the back end has it. */
export const getSuppliesForm = async (zeltoId: string) => {
  type Answer = { requestSuppliesForm: Omit<RequestSuppliesForm, UserDetail> | null }
  const { data } = await graphqlClient.query<Answer>({ query: FORM, variables: { zeltoId }, fetchPolicy })
  return data?.requestSuppliesForm
}

/** Orders supplies. Gives the id of the order. */
export const requestSupplies = async (requestData: SuppliesRequestData) => {
  const { data } = await graphqlClient.mutate<SuppliesRequestAnswer>({
    mutation: CREATE_REQUEST,
    variables: { requestData },
  })
  return data?.createSuppliesRequest?.supplyRequestId
}

/** The details that tell whether the person may use the app's own form. */
export const useSuppliesFormDataUserDetails = (zeltoId: string) =>
  useQuery<{ requestSuppliesForm: Pick<RequestSuppliesForm, 'zeltoId' | UserDetail> | null }>(USER_DETAILS, {
    variables: { zeltoId },
    fetchPolicy,
  })
