import { randomUUID } from 'node:crypto'
import type { PatientFlag } from '@zelto/wire/staffPatient'
import type { Person } from '../people'
import { personData } from '../personData'

/** Active ones, and one that no longer holds. */
const SAMPLES: Partial<Record<string, [active: string[], inactive?: string]>> = {
  'reversal@example.com': [
    ['Vegan', 'DMOC', 'In Release', 'Deactivated', 'Kosher', 'Night Shift Work'],
    'Frequent Travel',
  ],
  'diabetes@example.com': [['CGM']],
}

const makeFlag = (text: string, status = 'ACTIVE'): PatientFlag => ({
  id: randomUUID(),
  status,
  code: { text },
  meta: { versionId: '1' },
})

/** What whoever looks after a patient has to know. */
export const flagsOf = personData(({ sampleEmail }: Person) => {
  const [active = [], inactive] = SAMPLES[sampleEmail] ?? []
  return [...active.map(text => makeFlag(text)), ...(inactive ? [makeFlag(inactive, 'inactive')] : [])]
})

export const addFlag = (person: Person, text: string) => {
  const flag = makeFlag(text)
  flagsOf(person).push(flag)
  return flag
}
