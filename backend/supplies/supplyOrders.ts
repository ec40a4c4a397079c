import { randomUUID } from 'node:crypto'
import type { SuppliesRequestData, SupplyOrder } from '@zelto/wire/supplies'
import type { Address } from '../enrollment/enteredAddress'
import { languageOf, type Say, sayIn } from '../language'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { dateDaysAgo } from '../sampleDates'
import { shippingAddressOf } from './shippingAddressOf'

/** What patients can order again. */
const SUPPLIES = ['ketoneStrips', 'glucoseStrips', 'lancets', 'alcoholSwabs'] as const
const STARTER_KIT = ['meter', 'scale', ...SUPPLIES] as const

type Supply = (typeof STARTER_KIT)[number]

/** A stored order. All of them have been shipped. */
interface StoredOrder {
  id: string
  shippedDate: string
  carrier: string | null
  address: string
  supplies: readonly Supply[]
}

const CARRIER = 'USPS'

const describeSupplies = (say: Say): Record<Supply, SupplyOrder['items'][number]> => ({
  meter: { title: say('Zelto meter', 'Medidor Zelto'), quantity: '1' },
  scale: { title: say('Scale', 'Báscula'), quantity: '1' },
  ketoneStrips: { title: say('Ketone strips', 'Tiras de cetonas'), quantity: '90' },
  glucoseStrips: { title: say('Glucose strips', 'Tiras de glucosa'), quantity: '100' },
  lancets: { title: say('Lancets', 'Lancetas'), quantity: '200' },
  alcoholSwabs: { title: say('Alcohol swabs', 'Toallitas con alcohol'), quantity: '200' },
})

type Sample = [id: string, daysAgo: number, carrier: string | null, supplies: readonly Supply[]]

const SAMPLES: Partial<Record<string, Sample[]>> = {
  'reversal@example.com': [
    ['ZS-20418', 10, CARRIER, SUPPLIES],
    ['ZS-19077', 98, CARRIER, ['glucoseStrips', 'ketoneStrips']],
    ['ZS-17730', 187, null, ['lancets']],
    ['ZS-16254', 275, CARRIER, SUPPLIES],
  ],
  'diabetes@example.com': [['ZS-20391', 16, CARRIER, STARTER_KIT]],
  'nonclinical@example.com': [['ZS-18957', 118, CARRIER, STARTER_KIT]],
  'spanish@example.com': [['ZS-18962', 118, CARRIER, STARTER_KIT]],
}

/** The stored orders of a person, the newest first. */
const storedOrdersOf = perPerson(({ sampleEmail }): StoredOrder[] =>
  (SAMPLES[sampleEmail] ?? []).map(([id, daysAgo, carrier, supplies]) => ({
    id,
    shippedDate: dateDaysAgo(daysAgo),
    carrier,
    address: '12 Harbor Street, Oakland, CA 94607',
    supplies,
  })),
)

/** The orders of a person in the form of the API, the newest first. `outsideUrl` is where the carrier's website is simulated. */
export const supplyOrdersOf = (person: Person, outsideUrl: string) => {
  const texts = describeSupplies(sayIn(languageOf(person)))
  return storedOrdersOf(person).map(({ id, shippedDate, carrier, address, supplies }): SupplyOrder => {
    const trackingNumber = carrier && `9400${id.replace(/\D/g, '').padStart(12, '0').slice(-12)}`
    return {
      orderId: id,
      shippedDate,
      carrier,
      trackingNumber,
      trackingUrl:
        trackingNumber && `${outsideUrl}/sites/tracking.example.com/parcel?number=${trackingNumber}`,
      address,
      items: supplies.map(supply => texts[supply]),
    }
  })
}

/** Stores an order, which is shipped at once. Returns its id. */
const addOrder = (
  person: Person,
  { street1, street2, city, state, zip }: Address,
  supplies: readonly Supply[],
) => {
  const id = `ZS-${randomUUID().slice(0, 5)}`
  const region = [state, zip].filter(Boolean).join(' ')
  const address = [street1, street2, city, region].filter(Boolean).join(', ')
  storedOrdersOf(person).unshift({ id, shippedDate: dateDaysAgo(0), carrier: CARRIER, address, supplies })
  return id
}

/** Orders the supplies that a patient has chosen in the form. */
export const orderSupplies = (person: Person, request: SuppliesRequestData) =>
  addOrder(
    person,
    request,
    SUPPLIES.filter(supply => request[supply]),
  )

/** Orders the starter kit, which every new patient gets. */
export const orderStarterKit = (person: Person, address = shippingAddressOf(person)) =>
  addOrder(person, address, STARTER_KIT)
