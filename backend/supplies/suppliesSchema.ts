/** The part of the GraphQL schema about orders and deliveries. */
export const SUPPLIES_SCHEMA = `
  extend type Query {
    requestSuppliesForm(zeltoId: String!): RequestSuppliesForm
    questionnaire(name: String!, zeltoId: String!): Questionnaire
    patientSupplyDeliveries(zeltoId: String!): PatientSupplyDeliveries
  }
  extend type Mutation {
    createSuppliesRequest(requestData: CreateSuppliesRequestInput!): CreateSuppliesRequest
    createQuestionnaireResponse(requestData: CreateQuestionnaireResponseInput!): QuestionnaireResponse
  }

  type RequestSuppliesForm {
    zeltoId: String!
    versionId: String!
    questionnaireId: String
    firstName: String
    lastName: String
    adaptedOn: String
    address: Address
    devices: [Device!]
    currentPlanDefinitionName: String
    nativeSupplyRequestFormEnabled: Boolean
    participantType: String
    releaseStatus: ReleaseStatus
  }
  type Address {
    street1: String
    street2: String
    city: String
    state: String
    zip: String
  }
  type Device {
    id: ID!
    model: String
    status: String
    type: String
  }
  type ReleaseStatus {
    isInRelease: Boolean!
    isUserActive: Boolean!
  }
  input CreateSuppliesRequestInput {
    questionnaireId: String
    zeltoId: String!
    versionId: String!
    ketoneStrips: Boolean
    glucoseStrips: Boolean
    lancets: Boolean
    alcoholSwabs: Boolean
    street1: String
    street2: String
    city: String
    state: String
    zip: String
    makeDefault: Boolean
  }
  type CreateSuppliesRequest {
    supplyRequestId: ID
  }

  type PatientSupplyDeliveries {
    zeltoId: String!
    deliveries: [SupplyOrder!]!
  }
  type SupplyOrder {
    orderId: String!
    shippedDate: String!
    carrier: String
    trackingNumber: String
    trackingUrl: String
    address: String!
    items: [SupplyItem!]!
  }
  type SupplyItem {
    title: String!
    quantity: String!
  }

  type Questionnaire {
    fhirJson: String!
    initialAnswers: [InitialAnswer!]
  }
  type InitialAnswer {
    linkId: String!
    answer: String
  }
  input CreateQuestionnaireResponseInput {
    fhirJson: String!
  }
  type QuestionnaireResponse {
    id: ID
  }
`
