import type { ApplicantOperator, CareTeamAnswer } from '@zelto/wire/carePlan'
import { languageOf, type Say, sayIn } from '../language'
import type { Person } from '../people'
import { samplePicture } from '../server/pictures'

/** The care team of a patient. Those without a coach have no doctor either. `site` is the address of this website. */
export const careTeamOf = (person: Person, site: string) => {
  const say = sayIn(languageOf(person))
  const { coach, permanentCoachId } = person.profile ?? {}
  return {
    permanent_coach: coach && {
      fullname: coach.fullName ?? '',
      photo_url: site + samplePicture('alex'),
      title: say('Health Coach', 'Coach de salud'),
      operator_id: permanentCoachId ?? undefined,
      operator_bio: say(
        'Alex has worked as a registered dietitian for ten years and likes to cook for a big family.',
        'Alex es dietista desde hace diez años y le gusta cocinar para una familia grande.',
      ),
    },
    covering_coach:
      person.sampleEmail === 'spanish@example.com'
        ? { fullname: 'Elena Duarte', photo_url: site + samplePicture('elena') }
        : null,
    permanent_clinician: hasClinician(person)
      ? { fullname: 'Dr. Sam Ellis', photo_url: site + samplePicture('sam') }
      : null,
    covering_clinician: null,
  } satisfies CareTeamAnswer
}

/** Whether the patient has a doctor in the programme. */
export const hasClinician = ({ profile }: Person) => !!profile?.coach

/** The enrollment advisor of all applicants. `site` is the address of this website. */
export const makeAdvisor = (say: Say, site: string): ApplicantOperator => ({
  firstName: 'Dana',
  lastName: 'Rivera',
  photoUrl: site + samplePicture('dana'),
  title: say('Enrollment Advisor', 'Asesora de inscripción'),
  operatorId: 9100,
  operatorBio: say(
    'Dana helps applicants with every step until their treatment begins.',
    'Dana ayuda con cada paso hasta que comienza el tratamiento.',
  ),
})
