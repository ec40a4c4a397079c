import { LABORATORIES, PRACTITIONERS } from '../labResults/practitioners'
import { requirePersonById } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError, throwVersionConflict } from '../server/HttpError'
import { addFlag, flagsOf } from './patientFlags'
import { STAFF_PATIENTS_SCHEMA } from './staffPatientsSchema'
import { userRecord } from './userRecord'

/** What staff see of a patient on their pages. They can also change the patient's flags. */
export const staffPatients: Feature = {
  schema: STAFF_PATIENTS_SCHEMA,
  createStaffResolvers: context => {
    const { people } = context
    return {
      user: ({ id }: { id: string }) => {
        const person = people.find(({ userId, profile }) => profile && String(userId) === id)
        return person ? userRecord(person, context) : null
      },
      practitioners: () => PRACTITIONERS,
      organizations: () => LABORATORIES,

      createPatientFlag: ({ zeltoId, codeText }: { zeltoId: string; codeText: string }) => {
        const { id, meta } = addFlag(requirePersonById(people, zeltoId), codeText)
        return { flagId: id, versionId: meta!.versionId }
      },
      updateFlagStatus: ({
        flagId,
        status,
        versionId,
      }: {
        flagId: string
        status: string
        versionId: string
      }) => {
        const flag = people.flatMap(flagsOf).find(({ id }) => id === flagId)
        if (!flag) throw new HttpError(404, 'There is no such flag.')
        if (flag.meta!.versionId !== versionId) throwVersionConflict()
        Object.assign(flag, { status, meta: { versionId: String(Number(versionId) + 1) } })
        return { ok: true }
      },
    }
  },
}
