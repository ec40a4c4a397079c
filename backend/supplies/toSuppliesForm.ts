import type { RequestSuppliesForm } from '@zelto/wire/supplies'
import { insuredPersonOf } from '../insurance/insuredPerson'
import type { Person } from '../people'
import { shippingAddressOf } from './shippingAddressOf'

/** The blood meters of accounts that don't use the programme's own meter. */
const OTHER_METERS: Partial<Record<string, string>> = { 'diabetes@example.com': 'OneTouch' }

/** Creates what the app needs for its form with which patients order supplies. */
export const toSuppliesForm = (
  person: Person,
  profile: NonNullable<Person['profile']>,
): RequestSuppliesForm => {
  const { firstName = null, lastName = null } = insuredPersonOf(person)
  const otherMeter = OTHER_METERS[person.sampleEmail]
  const plan = profile.currentPlanDefinition?.name.value ?? null
  // With this plan, patients place their orders on a web page.
  const canOrderInApp = plan !== 'diabetes-management-non-clinical'
  return {
    zeltoId: person.zeltoId,
    versionId: profile.versionId,
    questionnaireId: 'request-supplies',
    firstName,
    lastName,
    adaptedOn: profile.adaptedOn,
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
    nativeSupplyRequestFormEnabled: canOrderInApp,
    participantType: profile.participantType,
    releaseStatus: { isInRelease: canOrderInApp, isUserActive: canOrderInApp },
  }
}
