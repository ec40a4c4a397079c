import { Heading2 } from '@zelto/components/text/textFamily'
import { EnrollmentPage } from './EnrollmentPage'
import { readProperties } from './readProperties'

const PROPERTIES = ['version', 'epLocation'] as const

/** The insurance check. */
export const InsurancePage = () => {
  const { version } = readProperties(PROPERTIES)
  return (
    <EnrollmentPage>
      {({ user }) => <Heading2>{`Hello ${user.firstName} ${version}`}</Heading2>}
    </EnrollmentPage>
  )
}
