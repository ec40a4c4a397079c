import type { PlanDefinitionName } from './patientUser'

/** Query requestSuppliesForm: what the form starts with, and whether the person may use it. */
export interface RequestSuppliesForm {
  zeltoId: string
  versionId: string
  questionnaireId: string | null
  firstName: string | null
  lastName: string | null
  adaptedOn: string | null
  address: {
    street1: string | null
    street2: string | null
    city: string | null
    state: string | null
    zip: string | null
  } | null
  devices: { id: string; model: string | null; status: string | null; type: string | null }[] | null
  currentPlanDefinitionName: PlanDefinitionName | null
  nativeSupplyRequestFormEnabled: boolean | null
  participantType: string | null
  releaseStatus: { isInRelease: boolean; isUserActive: boolean } | null
}

/** Mutation createSuppliesRequest. Supplies that weren't chosen are absent. */
export interface SuppliesRequestData {
  questionnaireId: string | null
  zeltoId: string
  versionId: string
  ketoneStrips?: true
  glucoseStrips?: true
  lancets?: true
  alcoholSwabs?: true
  street1: string
  street2: string
  city: string
  state: string
  zip: string
  /** Whether this becomes the person's main address. */
  makeDefault: boolean
}
export interface SuppliesRequestAnswer {
  createSuppliesRequest: { supplyRequestId: string | null } | null
}

/** What was sent to a patient by post. */
export interface SupplyOrder {
  orderId: string
  /** As it is shown, usually a day: "2026-03-02". */
  shippedDate: string
  carrier: string | null
  trackingNumber: string | null
  trackingUrl: string | null
  address: string
  items: { title: string; quantity: string }[]
}

/** Query patientSupplyDeliveries. The newest comes first. */
export interface SupplyOrdersData {
  patientSupplyDeliveries: { zeltoId: string; deliveries: SupplyOrder[] | null } | null
}
