import { type RequestSuppliesForm } from '@zelto/wire/supplies'

export enum DeviceType {
  Glucose = 'glucose',
  Ketone = 'ketone',
}

/** Meters whose strips the programme doesn't send. */
export enum DeviceModel {
  AccuChek = 'Accu-Chek',
  OneTouch = 'OneTouch',
}

type Patient = Pick<RequestSuppliesForm, 'adaptedOn' | 'currentPlanDefinitionName' | 'devices'>

/** The supplies that suit a patient's plan and meters, in the order in which they are offered. */
export const offeredSupplies = ({ adaptedOn, currentPlanDefinitionName, devices }: Patient) => {
  const meters = devices ?? []
  // Without a date the patient hasn't adapted to the treatment yet.
  const usesKetoneStrips =
    !!adaptedOn &&
    currentPlanDefinitionName !== 'diabetes-management-non-clinical' &&
    meters.some(({ type }) => type === DeviceType.Ketone)
  const hasMeterWithoutStrips = meters.some(({ model }) =>
    Object.values(DeviceModel).some(name => model?.includes(name)),
  )
  return [
    ...(usesKetoneStrips ? ['ketoneStrips' as const] : []),
    ...(hasMeterWithoutStrips ? [] : ['glucoseStrips' as const]),
    'lancets' as const,
    'alcoholSwabs' as const,
  ]
}

export type Supply = ReturnType<typeof offeredSupplies>[number]
