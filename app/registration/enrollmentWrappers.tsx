import { type ReactNode } from 'react'
import { EnrollmentProvider } from '../screens/enrollment/EnrollmentContext'
import { FullWidthLoggedInScreen } from './sessionWrappers'

/** For screens that show how far an applicant has come. */
export const ApplicantScreen = ({ children }: { children: ReactNode }) => (
  <FullWidthLoggedInScreen>
    <EnrollmentProvider>{children}</EnrollmentProvider>
  </FullWidthLoggedInScreen>
)
