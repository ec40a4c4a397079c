import { Heading2 } from '@zelto/components/text/textFamily'
import { EnrollmentPage } from './EnrollmentPage'

/** The scanner for insurance cards. The text message of the portal leads here, too. */
export const InsuranceCardPage = () => (
  <EnrollmentPage>{({ user }) => <Heading2>{user.firstName}</Heading2>}</EnrollmentPage>
)
