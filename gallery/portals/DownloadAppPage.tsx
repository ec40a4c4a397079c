import { Heading2 } from '@zelto/components/text/textFamily'
import { EnrollmentPage } from './EnrollmentPage'

/** The three pages that send somebody to the app. */
export const DownloadAppPage = () => (
  <EnrollmentPage>{({ user }) => <Heading2>{user.firstName}</Heading2>}</EnrollmentPage>
)
