import type { QuestionnaireResponseAnswer, QuestionnaireResponseData } from '@zelto/wire/questionnaire'
import type {
  RequestSuppliesForm,
  SuppliesRequestAnswer,
  SuppliesRequestData,
  SupplyOrdersData,
} from '@zelto/wire/supplies'
import { insuredPersonOf } from '../insurance/insuredPerson'
import { requireProfile } from '../people'
import type { Feature } from '../server/Feature'
import { changeShippingAddress, shippingAddressOf } from './shippingAddressOf'
import { readShippingAddress, starterKitOf } from './starterKit'
import { SUPPLIES_SCHEMA } from './suppliesSchema'
import { deliveriesTo, sendStarterKit, sendSupplies } from './supplyOrders'

/** The blood meters of accounts that don't use the programme's own meter. */
const OTHER_METERS: Partial<Record<string, string>> = { 'diabetes@example.com': 'OneTouch' }

/** Orders of supplies and of the starter kit, and their deliveries. Each function refuses the id of another person. */
export const supplies: Feature = {
  schema: SUPPLIES_SCHEMA,
  createResolvers: ({ person, context }) => ({
    requestSuppliesForm: ({ zeltoId }: { zeltoId: string }): RequestSuppliesForm => {
      const { versionId, adaptedOn, currentPlanDefinition, participantType } = requireProfile(person, zeltoId)
      const otherMeter = OTHER_METERS[person.sampleEmail]
      const plan = currentPlanDefinition?.name.value ?? null
      // With this plan, patients place their orders on a web page.
      const mayUseApp = plan !== 'diabetes-management-non-clinical'
      const { firstName = null, lastName = null } = insuredPersonOf(person)
      return {
        zeltoId,
        versionId,
        questionnaireId: 'request-supplies',
        firstName,
        lastName,
        adaptedOn,
        address: shippingAddressOf(person),
        devices: [
          {
            id: `meter-${person.userId}`,
            model: otherMeter ?? 'Zelto meter',
            status: 'active',
            type: otherMeter ? 'glucose' : 'ketone',
          },
        ],
        currentPlanDefinitionName: plan,
        nativeSupplyRequestFormEnabled: mayUseApp,
        participantType,
        releaseStatus: { isInRelease: mayUseApp, isUserActive: mayUseApp },
      }
    },
    createSuppliesRequest: ({
      requestData,
    }: {
      requestData: SuppliesRequestData
    }): SuppliesRequestAnswer['createSuppliesRequest'] => {
      const { zeltoId, makeDefault, street1, street2, city, state, zip } = requestData
      requireProfile(person, zeltoId)
      if (makeDefault) changeShippingAddress(person, { street1, street2, city, state, zip })
      return { supplyRequestId: sendSupplies(person, requestData) }
    },
    patientSupplyDeliveries: ({
      zeltoId,
    }: {
      zeltoId: string
    }): SupplyOrdersData['patientSupplyDeliveries'] => {
      requireProfile(person, zeltoId)
      return { zeltoId, deliveries: deliveriesTo(person, context.outsideUrl) }
    },
    questionnaire: ({ name, zeltoId }: { name: string; zeltoId: string }) => {
      requireProfile(person, zeltoId)
      return starterKitOf(person, name)
    },
    createQuestionnaireResponse: ({
      requestData,
    }: {
      requestData: QuestionnaireResponseData
    }): QuestionnaireResponseAnswer['createQuestionnaireResponse'] => {
      const { address, isMain } = readShippingAddress(requestData.fhirJson)
      if (isMain) changeShippingAddress(person, address)
      return { id: sendStarterKit(person, address) }
    },
  }),
}
