import { GreetingHeading } from '../../today/Greeting'
import { type SectionProps } from '../../today/useSectionLoad'
import { useEnrollmentContext } from '../EnrollmentContext'
import { type ApplicantPage } from './ApplicantPage'

/** Greets the applicant by their first name, once all sections of the page are loaded. */
export const EnrollmentGreeting = ({ allLoaded }: SectionProps<ApplicantPage>) => {
  const { user } = useEnrollmentContext()
  return allLoaded && <GreetingHeading nickname={user?.firstName} />
}
