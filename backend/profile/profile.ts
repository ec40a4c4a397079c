import { randomUUID } from 'node:crypto'
import type {
  EmergencyContactEdit,
  EmergencyContactEditAnswer,
  PatientUser,
  ProfileEdit,
  ProfileEditAnswer,
} from '@zelto/wire/patientUser'
import { changeProfile, requireProfile } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { storePicture } from '../server/pictures'
import { PROFILE_SCHEMA } from './profileSchema'

/** A patient's profile, with the photo, the phone number and the emergency contact. */
export const profile: Feature = {
  schema: PROFILE_SCHEMA,
  addRoutes: (app, { mails, requirePerson }) => {
    app.post('/user_profile/photo', async (request, reply) => {
      const profile = requireProfile(requirePerson(request))
      const photo = request.body instanceof FormData && request.body.get('photo')
      if (!(photo instanceof Blob)) throw new HttpError(422, 'A photo is missing.')
      profile.photoUrl = storePicture(photo)
      return reply.code(204).send()
    })

    app.get<{ Params: { token: string } }>('/verify_phone/:token', async (request, reply) => {
      const person = requirePerson(request)
      const link = `/verify_phone/${request.params.token}`
      if (mails.requireRecipient(link) !== person)
        throw new HttpError(403, 'This link belongs to another account.')
      mails.expireLink(link)
      requireProfile(person).pendingPhone = null
      return reply.code(204).send()
    })
  },
  createResolvers: ({ person, context: { mails } }) => ({
    patientUser: ({ zeltoId }: { zeltoId?: string }): PatientUser | null =>
      person.profile ? requireProfile(person, zeltoId) : null,

    updatePatientProfile: ({
      zeltoId,
      versionId,
      ...changes
    }: ProfileEdit): ProfileEditAnswer['updatePatientProfile'] => {
      const profile = requireProfile(person, zeltoId)
      // The app recognizes an edit of an outdated version by exactly this message.
      if (versionId !== profile.versionId)
        throw new Error('There was a problem with the request: StatusCode.FAILED_PRECONDITION')
      changeProfile(profile, changes)
      if (changes.primaryMobilePhone) {
        profile.pendingPhone = changes.primaryMobilePhone
        mails.sendLink(person, changes.primaryMobilePhone, 'Confirm your new phone number', '/verify_phone')
      }
      return { patientUser: profile }
    },

    upsertEmergencyContact: ({
      zeltoId,
      ...contact
    }: EmergencyContactEdit): EmergencyContactEditAnswer['upsertEmergencyContact'] => {
      const profile = requireProfile(person, zeltoId)
      profile.emergencyContact = { ...contact, id: contact.id ?? randomUUID() }
      return { emergencyContact: profile.emergencyContact }
    },
  }),
}
