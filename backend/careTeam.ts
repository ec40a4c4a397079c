import type { ApplicantOperator, CareTeamAnswer } from '@zelto/wire/carePlan'
import { languageOf, type Say, sayIn } from './language'
import type { Person } from './people'

/** Those who look after a patient. The coach is the one in the profile. */
export const careTeamOf = (person: Person): CareTeamAnswer => {
  const say = sayIn(languageOf(person))
  const { coach, permanentCoachId } = person.profile ?? {}
  return {
    permanent_coach: coach && {
      fullname: coach.fullName ?? '',
      photo_url: coach.photoUrl,
      title: say('Health Coach', 'Coach de salud'),
      operator_id: permanentCoachId ?? undefined,
      operator_bio: say(
        'Alex has worked as a registered dietitian for ten years and likes to cook for a big family.',
        'Alex es dietista desde hace diez años y le gusta cocinar para una familia grande.',
      ),
    },
    covering_coach:
      person.email === 'spanish@example.com' ? { fullname: 'Elena Duarte', photo_url: null } : null,
    permanent_clinician: coach ? { fullname: 'Dr. Morgan Reyes', photo_url: null } : null,
    covering_clinician: null,
  }
}

/** Who answers in the chat. */
export const answeringCoachOf = (person: Person) => {
  const { covering_coach, permanent_coach } = careTeamOf(person)
  return covering_coach ?? permanent_coach
}

/** The enrollment advisor of all applicants. */
export const makeAdvisor = (say: Say): ApplicantOperator => ({
  firstName: 'Sam',
  lastName: 'Rivera',
  photoUrl: null,
  title: say('Enrollment Advisor', 'Asesor de inscripción'),
  operatorId: 9100,
  operatorBio: say(
    'Sam helps applicants with every step until their treatment begins.',
    'Sam ayuda con cada paso hasta que comienza el tratamiento.',
  ),
})
