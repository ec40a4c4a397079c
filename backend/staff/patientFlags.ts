import { randomUUID } from 'node:crypto'
import type { PatientFlag } from '@zelto/wire/staffPatient'
import type { Person } from '../people'
import { perPerson } from '../perPerson'

/** The flags of the sample patients. A second entry is the text of a flag that no longer applies. */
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

/** Notes about a patient that all staff have to know, such as "Vegan". */
export const flagsOf = perPerson(({ sampleEmail }: Person) => {
  const [active = [], inactive] = SAMPLES[sampleEmail] ?? []
  return [...active.map(text => makeFlag(text)), ...(inactive ? [makeFlag(inactive, 'inactive')] : [])]
})

export const addFlag = (person: Person, text: string) => {
  const flag = makeFlag(text)
  flagsOf(person).push(flag)
  return flag
}
