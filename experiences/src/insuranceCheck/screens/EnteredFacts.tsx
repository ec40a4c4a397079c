import { messages } from '@zelto/translations/enrollment'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { Fact } from '../parts/Fact'
import { getGroupId, getMemberId, getPlanName } from '../readers'

/** The code for any other gender than male and female. */
const OTHER = 'o'
/** The names of the genders. They are English in every language. */
const GENDERS: Partial<Record<string, string>> = { m: 'Male', [OTHER]: 'Other', f: 'Female' }

interface Props {
  user: ApplicantUser
  coverage: Coverage
  /** Whether there is a line for the sex at birth. Only people with another gender have entered one. */
  hasSexAtBirth?: boolean
}

/** The data that the applicant has entered, one line for each field. */
export const EnteredFacts = ({ user, coverage, hasSexAtBirth = false }: Props) => {
  const { gender = '', sexAtBirth } = user
  const groupId = getGroupId(coverage)
  return (
    <>
      <Fact label={messages.firstName} value={user.firstName} />
      <Fact label={messages.lastName} value={user.lastName} />
      <Fact label={messages.dob} value={user.dateOfBirth} />
      <Fact label={messages.gender} value={GENDERS[gender]} />
      {hasSexAtBirth && gender === OTHER && sexAtBirth && (
        <Fact label={messages.sexAtBirth} value={GENDERS[sexAtBirth]} />
      )}
      <Fact label={messages.insuranceProviderInput} value={getPlanName(coverage)} />
      {groupId !== '' && <Fact label={messages.groupId} value={groupId} />}
      <Fact label={messages.memberId} value={getMemberId(coverage)} />
    </>
  )
}
