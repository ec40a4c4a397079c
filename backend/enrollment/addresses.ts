import type { AddressValidationReply, PostalAddress } from '@zelto/wire/formLookups'

interface City {
  city: string
  province: string
  /** The first three digits of all postal codes in the city. */
  zone: string
  /** One of the city's postal codes. */
  postalCode: string
}

/** The only cities that the simulated address check knows. The sample doctors work there, too. */
export const CITIES: readonly City[] = [
  { city: 'San Francisco', province: 'CA', zone: '941', postalCode: '94105' },
  { city: 'Seattle', province: 'WA', zone: '981', postalCode: '98101' },
  { city: 'Portland', province: 'OR', zone: '972', postalCode: '97205' },
  { city: 'Denver', province: 'CO', zone: '802', postalCode: '80202' },
  { city: 'Chicago', province: 'IL', zone: '606', postalCode: '60601' },
]

const FIELDS = ['address_1', 'address_2', 'city', 'province', 'postal_code'] as const

const isSameText = (first: string, second: string) => first.toLowerCase() === second.toLowerCase()

/** Corrects the city if the postal code is that of another known one, or else the postal code if the city is known. */
const correctAddress = (address: PostalAddress): PostalAddress => {
  const inZone = ({ zone }: City) => address.postal_code.startsWith(zone)
  const known =
    CITIES.find(inZone) ??
    CITIES.find(
      ({ city, province }) => isSameText(city, address.city) && isSameText(province, address.province),
    )
  if (!known) return address
  const { city, province, postalCode } = known
  return { ...address, city, province, postal_code: inZone(known) ? address.postal_code : postalCode }
}

/** Simulates an address validation service: returns what was entered, and a suggestion, which may be the same. */
export const checkAddress = (sent: unknown): AddressValidationReply => {
  const given = (sent ?? {}) as Partial<Record<string, unknown>>
  const original = Object.fromEntries(
    FIELDS.map(field => [field, String(given[field] ?? '').trim()]),
  ) as Record<keyof PostalAddress, string>
  return { original, suggested: correctAddress(original) }
}
