import { type RequestSuppliesForm } from '@zelto/wire/supplies'

/** What a patient's meter measures. */
export enum DeviceType {
  Glucose = 'glucose',
  Ketone = 'ketone',
}

/**
 * Brands of glucose meters that aren't the programme's own. The name of a patient's model contains the brand, such as
 * "My OneTouch 2". Patients who use one get its strips elsewhere, such as from their pharmacy.
 */
export enum DeviceModel {
  AccuChek = 'Accu-Chek',
  OneTouch = 'OneTouch',
}

const isOtherMaker = (model: string | null) =>
  Object.values(DeviceModel).some(otherModel => model?.includes(otherModel))

type PatientFacts = Pick<RequestSuppliesForm, 'adaptedOn' | 'currentPlanDefinitionName' | 'devices'>

/** Returns the supplies that a patient can order, in the order in which the form shows them. */
export const offeredSupplies = ({ adaptedOn, currentPlanDefinitionName, devices }: PatientFacts) => {
  const meters = devices ?? []
  // Patients can order ketone strips once they have adapted to the treatment. Until then, `adaptedOn` is null.
  const canOrderKetoneStrips =
    !!adaptedOn &&
    currentPlanDefinitionName !== 'diabetes-management-non-clinical' &&
    meters.some(({ type }) => type === DeviceType.Ketone)
  const getsGlucoseStripsElsewhere = meters.some(({ model }) => isOtherMaker(model))
  return [
    ...(canOrderKetoneStrips ? ['ketoneStrips' as const] : []),
    ...(getsGlucoseStripsElsewhere ? [] : ['glucoseStrips' as const]),
    'lancets' as const,
    'alcoholSwabs' as const,
  ]
}

export type Supply = ReturnType<typeof offeredSupplies>[number]
