import type { LabOrganization, Practitioner } from '@zelto/wire/staffPatient'

const FIRST_NAMES = 'Amir Bea Carl Dora Emil Fay Gus Hana Ivan Jo'.split(' ')
const LAST_NAMES = 'Abbott Bell Chen Doyle Ellis Flores Grant Hart'.split(' ')

/** Invented doctors who can order lab tests. One has left, and the name of another one is missing. */
export const PRACTITIONERS = Array.from({ length: 40 }, (_, index): Practitioner => {
  const hasName = index !== 17
  return {
    id: String(7001 + index),
    active: index !== 4,
    firstName: hasName ? FIRST_NAMES[index % FIRST_NAMES.length] : null,
    lastName: hasName ? LAST_NAMES[(index * 3) % LAST_NAMES.length] : null,
    identifier: [{ system: 'http://hl7.org/fhir/sid/us-npi', value: String(1_000_000_000 + index) }],
  }
})

export const LABORATORIES: LabOrganization[] = [
  { id: '51', name: 'LabCorp' },
  { id: '52', name: 'Quest' },
  { id: '53', name: 'Bayview Laboratory' },
]
