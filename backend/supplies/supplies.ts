import type { QuestionnaireResponseAnswer, QuestionnaireResponseData } from '@zelto/wire/questionnaire'
import type {
  RequestSuppliesForm,
  SuppliesRequestAnswer,
  SuppliesRequestData,
  SupplyOrdersData,
} from '@zelto/wire/supplies'
import { requireProfile } from '../people'
import type { Feature } from '../server/Feature'
import { readShippingAddress } from './readShippingAddress'
import { changeShippingAddress } from './shippingAddressOf'
import { starterKitOf } from './starterKit'
import { SUPPLIES_SCHEMA } from './suppliesSchema'
import { orderStarterKit, orderSupplies, supplyOrdersOf } from './supplyOrders'
import { toSuppliesForm } from './toSuppliesForm'

/** Orders of supplies and of the starter kit, and their deliveries. `requireProfile` refuses a request with another person's id. */
export const supplies: Feature = {
  schema: SUPPLIES_SCHEMA,
  createResolvers: ({ person, context }) => ({
    requestSuppliesForm: ({ zeltoId }: { zeltoId: string }): RequestSuppliesForm =>
      toSuppliesForm(person, requireProfile(person, zeltoId)),
    createSuppliesRequest: ({
      requestData,
    }: {
      requestData: SuppliesRequestData
    }): SuppliesRequestAnswer['createSuppliesRequest'] => {
      const { zeltoId, makeDefault, street1, street2, city, state, zip } = requestData
      requireProfile(person, zeltoId)
      if (makeDefault) changeShippingAddress(person, { street1, street2, city, state, zip })
      return { supplyRequestId: orderSupplies(person, requestData) }
    },
    patientSupplyDeliveries: ({
      zeltoId,
    }: {
      zeltoId: string
    }): SupplyOrdersData['patientSupplyDeliveries'] => {
      requireProfile(person, zeltoId)
      return { zeltoId, deliveries: supplyOrdersOf(person, context.outsideUrl) }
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
      // The questionnaire names no person, so the kit is for whoever has sent it.
      const { address, isMain } = readShippingAddress(requestData.fhirJson)
      if (isMain) changeShippingAddress(person, address)
      return { id: orderStarterKit(person, address) }
    },
  }),
}
