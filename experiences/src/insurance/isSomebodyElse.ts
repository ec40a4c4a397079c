import { toSearchable } from '@zelto/utils/texts'

interface Person {
  firstName?: string | null
  dateOfBirth?: string | null
}

/** Whether both texts are known and differ. Insurers write José as "JOSE". */
const isOther = (first: string | null | undefined, second: string | null | undefined) =>
  !!first && !!second && toSearchable(first) !== toSearchable(second)

/**
 * Whether an insurer describes another person than the applicant, such as the spouse who has taken out the insurance. If only
 * the first name or only the birth date differs, somebody has mistyped it.
 */
export const isSomebodyElse = (insured: Person, applicant: Person) =>
  isOther(insured.firstName, applicant.firstName) && isOther(insured.dateOfBirth, applicant.dateOfBirth)
