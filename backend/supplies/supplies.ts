import { randomUUID } from 'node:crypto'
import type { FhirQuestionnaire, QuestionnaireResponseAnswer } from '@zelto/wire/questionnaire'
import type { RequestSuppliesForm, SuppliesRequestAnswer, SuppliesRequestData } from '@zelto/wire/supplies'
import { ownProfile, type Person } from '../people'
import type { Subject } from '../server/Subject'

type Address = RequestSuppliesForm['address']

const HOME: Address = {
  street1: '12 Harbor Street',
  street2: null,
  city: 'Oakland',
  state: 'CA',
  zip: '94607',
}

const item = (linkId: string, type: string, children?: object[]) => ({
  linkId: { value: linkId },
  type: { value: type },
  item: children,
})

const STARTER_KIT = {
  id: { value: 'request-starter-kit' },
  item: [
    item('hasBloodPressureCuff', 'BOOLEAN'),
    item('hasXLScale', 'BOOLEAN'),
    item('shippingAddress', 'GROUP', [
      ...['street', 'aptUnit', 'city', 'state', 'zip'].map(field =>
        item(`shippingAddress.${field}`, 'STRING'),
      ),
      item('shippingAddress.isMain', 'BOOLEAN'),
    ]),
  ],
}

/** Forms for ordering things. */
export const supplies: Subject = {
  schema: `
    extend type Query {
      requestSuppliesForm(zeltoId: String!): RequestSuppliesForm
      questionnaire(name: String!, zeltoId: String!): Questionnaire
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
  `,
  start: () => {
    const addresses = new Map<Person, Address>()

    return person => ({
      requestSuppliesForm: ({ zeltoId }: { zeltoId: string }): RequestSuppliesForm => {
        const { versionId, name, adaptedOn, currentPlanDefinition, participantType } = ownProfile(
          person,
          zeltoId,
        )
        const [firstName = null, lastName = null] = name?.split(' ') ?? []
        return {
          zeltoId,
          versionId,
          questionnaireId: 'request-supplies',
          firstName,
          lastName,
          adaptedOn,
          address: addresses.get(person) ?? HOME,
          devices: [
            { id: `meter-${person.userId}`, model: 'Sample meter', status: 'active', type: 'ketone' },
          ],
          currentPlanDefinitionName: currentPlanDefinition?.name.value ?? null,
          nativeSupplyRequestFormEnabled: true,
          participantType,
          releaseStatus: { isInRelease: true, isUserActive: true },
        }
      },
      createSuppliesRequest: ({
        requestData: { zeltoId, makeDefault, street1, street2, city, state, zip },
      }: {
        requestData: SuppliesRequestData
      }): SuppliesRequestAnswer['createSuppliesRequest'] => {
        ownProfile(person, zeltoId)
        if (makeDefault) addresses.set(person, { street1, street2, city, state, zip })
        return { supplyRequestId: randomUUID() }
      },
      questionnaire: ({ name, zeltoId }: { name: string; zeltoId: string }): FhirQuestionnaire | null => {
        ownProfile(person, zeltoId)
        return name === STARTER_KIT.id.value
          ? { fhirJson: JSON.stringify(STARTER_KIT), initialAnswers: [] }
          : null
      },
      createQuestionnaireResponse: (): QuestionnaireResponseAnswer['createQuestionnaireResponse'] => ({
        id: randomUUID(),
      }),
    })
  },
}
