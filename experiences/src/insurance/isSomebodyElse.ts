import { toSearchable } from '@zelto/utils/texts'

interface Person {
  firstName?: string | null
  dateOfBirth?: string | null
}

type Text = string | null | undefined

const wordsOf = (name: Text) =>
  toSearchable(name ?? '')
    .split(/[\s-]+/)
    .filter(Boolean)

/**
 * Whether both first names are known and differ. Insurers write José as "JOSE" and Mary Ann as "MARYANN", and may have a second name
 * that the applicant leaves out, or the other way round: Mary is "MARY ANN", but María Luisa isn't "MARIA ELENA".
 */
const isOtherName = (first: Text, second: Text) => {
  const [shorter, longer] = [wordsOf(first), wordsOf(second)].sort((one, other) => one.length - other.length)
  const isSameWithoutBlanks = shorter!.join('') === longer!.join('')
  return !isSameWithoutBlanks && !shorter!.every((word, index) => word === longer![index])
}

/** Whether both dates are known and differ. */
const isOtherDate = (first: Text, second: Text) => !!first && !!second && first !== second

/**
 * Whether an insurer describes another person than the applicant, such as the spouse who has taken out the insurance. If only
 * the first name or only the birth date differs, somebody has mistyped it.
 */
export const isSomebodyElse = (insured: Person, applicant: Person) =>
  isOtherName(insured.firstName, applicant.firstName) &&
  isOtherDate(insured.dateOfBirth, applicant.dateOfBirth)
