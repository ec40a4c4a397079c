import { GreetingHeading } from '../../today/Greeting'
import { type SectionProps } from '../../today/useSectionLoad'
import { useEnrollmentContext } from '../EnrollmentContext'
import { type ApplicantPage } from './ApplicantPage'

export const EnrollmentGreeting = ({ allLoaded }: SectionProps<ApplicantPage>) => {
  const { user } = useEnrollmentContext()
  return allLoaded && <GreetingHeading nickname={user?.firstName} />
}
