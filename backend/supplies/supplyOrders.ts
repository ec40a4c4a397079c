import { randomUUID } from 'node:crypto'
import type { SuppliesRequestData, SupplyOrder } from '@zelto/wire/supplies'
import { languageOf, type Say, sayIn } from '../language'
import { day, type Person } from '../people'
import { personData } from '../personData'

type Supply = 'ketoneStrips' | 'glucoseStrips' | 'lancets' | 'alcoholSwabs'

interface Sent {
  id: string
  shippedDate: string
  carrier: string | null
  address: string
  supplies: Supply[]
}

const CARRIER = 'USPS'

const textsOf = (say: Say): Record<Supply, SupplyOrder['items'][number]> => ({
  ketoneStrips: { title: say('Ketone strips', 'Tiras de cetonas'), quantity: '90' },
  glucoseStrips: { title: say('Glucose strips', 'Tiras de glucosa'), quantity: '100' },
  lancets: { title: say('Lancets', 'Lancetas'), quantity: '200' },
  alcoholSwabs: { title: say('Alcohol swabs', 'Toallitas con alcohol'), quantity: '200' },
})

const SUPPLIES: Supply[] = ['ketoneStrips', 'glucoseStrips', 'lancets', 'alcoholSwabs']

const sentTo = personData(({ email }): Sent[] => {
  if (email !== 'reversal@example.com') return []
  const address = '12 Harbor Street, Oakland, CA 94607'
  const send = (id: string, daysAgo: number, carrier: string | null, supplies: Supply[]) => ({
    id,
    shippedDate: day(daysAgo),
    carrier,
    address,
    supplies,
  })
  return [
    send('ZS-20418', 10, CARRIER, SUPPLIES),
    send('ZS-19077', 98, CARRIER, ['glucoseStrips', 'ketoneStrips']),
    send('ZS-17730', 187, null, ['lancets']),
    send('ZS-16254', 275, CARRIER, SUPPLIES),
  ]
})

/** All that was sent to a person, the newest first. */
export const deliveriesTo = (person: Person, outsideUrl: string) => {
  const texts = textsOf(sayIn(languageOf(person)))
  return sentTo(person).map(({ id, shippedDate, carrier, address, supplies }): SupplyOrder => {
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

/** Here an order is shipped at once. Gives its id. */
export const sendSupplies = (person: Person, request: SuppliesRequestData) => {
  const { street1, street2, city, state, zip } = request
  const id = `ZS-${randomUUID().slice(0, 5)}`
  sentTo(person).unshift({
    id,
    shippedDate: day(0),
    carrier: CARRIER,
    address: `${[street1, street2, city].filter(Boolean).join(', ')}, ${state} ${zip}`,
    supplies: SUPPLIES.filter(supply => request[supply]),
  })
  return id
}
