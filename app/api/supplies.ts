import { gql, useQuery } from '@zelto/utils/graphql'
import {
  type RequestSuppliesForm,
  type SuppliesRequestAnswer,
  type SuppliesRequestData,
} from '@zelto/wire/supplies'
import { graphqlClient } from './graphqlClient'

// The back end knows both queries by this one name.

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

// The two queries read different fields of the same record. In Apollo's cache each answer would overwrite the other's.
const fetchPolicy = 'no-cache'

/** Loads the initial values of the form in which patients order supplies. Null if the back end has none. */
export const getSuppliesForm = async (zeltoId: string) => {
  type Answer = { requestSuppliesForm: Omit<RequestSuppliesForm, UserDetail> | null }
  const { data } = await graphqlClient.query<Answer>({ query: FORM, variables: { zeltoId }, fetchPolicy })
  return data?.requestSuppliesForm
}

/** Orders supplies. Returns the id of the order, or undefined if the answer has none. */
export const requestSupplies = async (requestData: SuppliesRequestData) => {
  const { data } = await graphqlClient.mutate<SuppliesRequestAnswer>({
    mutation: CREATE_REQUEST,
    variables: { requestData },
  })
  return data?.createSuppliesRequest?.supplyRequestId
}

/** Loads the details which decide whether the person may use the app's own form, or needs the web page. */
export const useSuppliesFormDataUserDetails = (zeltoId: string) =>
  useQuery<{ requestSuppliesForm: Pick<RequestSuppliesForm, 'zeltoId' | UserDetail> | null }>(USER_DETAILS, {
    variables: { zeltoId },
    fetchPolicy,
  })
