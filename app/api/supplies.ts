import { gql, useMutation, useQuery } from '@zelto/utils/graphql'
import {
  type RequestSuppliesForm,
  type SuppliesRequestAnswer,
  type SuppliesRequestData,
} from '@zelto/wire/supplies'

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

/** What the supply request form starts with. */
export const useSuppliesFormData = (zeltoId: string) =>
  useQuery<{ requestSuppliesForm: Omit<RequestSuppliesForm, UserDetail> | null }>(FORM, {
    variables: { zeltoId },
    fetchPolicy,
  })

/** Whether the person may use the app's own form. */
export const useSuppliesFormDataUserDetails = (zeltoId: string) =>
  useQuery<{ requestSuppliesForm: Pick<RequestSuppliesForm, 'zeltoId' | UserDetail> | null }>(USER_DETAILS, {
    variables: { zeltoId },
    fetchPolicy,
  })

export const useSuppliesFormMutation = () =>
  useMutation<SuppliesRequestAnswer, { requestData: SuppliesRequestData }>(CREATE_REQUEST)
