import type { PhysicianRecord, PhysiciansAnswer } from '@zelto/wire/formLookups'
import { CITIES } from './addresses'

const FIRST_NAMES = 'Anna Ben Clara David Elena Frank Grace Henry Irene James Karen Louis'.split(' ')
const LAST_NAMES = 'Adams Brooks Carter Diaz Evans Foster Garcia Hughes Ito Jensen Khan'.split(' ')
const STREETS = ['Alder Street', 'Mill Road', 'Harbor Avenue', 'Orchard Lane', 'Station Street', 'Hill Road']

/** Returns an entry of a list that starts again after its end. */
const pick = <Item>(list: readonly Item[], index: number) => list[index % list.length]!

/**
 * 60 invented doctors, twelve in each city. Four in each of the first two cities are called Smith, so that a search finds several.
 * As in real lists, parts of some addresses are missing.
 */
const PHYSICIANS = Array.from({ length: 60 }, (_, index): PhysicianRecord => {
  const { city, province, zone } = pick(CITIES, index)
  return {
    firstName: pick(FIRST_NAMES, index),
    lastName: index % 15 < 2 ? 'Smith' : pick(LAST_NAMES, index),
    address: {
      address1: index % 12 === 3 ? '' : `${100 + 37 * index} ${pick(STREETS, index)}`,
      address2: index % 4 === 0 ? `Suite ${index + 1}` : '',
      city,
      province,
      postalCode: `${zone}${10 + index}`,
    },
  }
})

/** Finds doctors by a part of their name. Only those in the city of the given postal code are returned. */
export const findPhysicians = (query: unknown): PhysiciansAnswer => {
  const { search = '', postal_code: near = '', limit = '10' } = query as Partial<Record<string, string>>
  const zone = near.slice(0, 3)
  const text = search.trim().toLowerCase()
  const found = PHYSICIANS.filter(
    ({ firstName, lastName, address }) =>
      `${firstName} ${lastName}`.toLowerCase().includes(text) && address?.postalCode?.slice(0, 3) === zone,
  )
  return { data: found.slice(0, Number(limit)) }
}
