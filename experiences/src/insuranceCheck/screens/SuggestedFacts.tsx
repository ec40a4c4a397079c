/*
 * Lists the applicant's data and puts the insurer's differing values in their place.
 * `SuggestedFacts` pairs each stored value with the discrepancy for the same field, and `Line`
 * decides which of the two is shown and whether it is coloured. Nothing is changed or saved here.
 */
import { useTheme } from '@zelto/components/styled'
import { TessorRun } from '@zelto/components/text/tessorText'
import { fontFamily } from '@zelto/components/text/typography'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { type ReactNode } from 'react'
import { type Discrepancies } from '../getDiscrepancies'
import { Paragraph, Value } from '../parts/Paragraph'
import { getGroupId, getMemberId, getPlanName } from '../readers'

/** Text in the colour that marks the insurer's data. */
export const Suggestion = ({ children }: { children: ReactNode }) => (
  <TessorRun color="#ba2829" weight="bold">
    {children}
  </TessorRun>
)

/**
 * Example: with the value "Hill" and the suggestion "Hall", the line shows only "Hall", and its
 * label is coloured as well.
 */
interface LineProps {
  label: MessageDescriptor
  value: string | undefined
  /** What the insurer has instead of `value`. */
  suggestion: string | undefined
}

/**
 * A missing value becomes an empty string, so the label still stands there with nothing behind it.
 */
const Line = ({ label, value = '', suggestion }: LineProps) => {
  const name = `${useMessageText(label)}: `
  // `||` and not `??`, because a suggestion can be an empty string. With the value "Juniper" and
  // the suggestion "", the line shows "Juniper" in the normal colour.
  const line = (
    <>
      {name}
      <Value>{suggestion || value}</Value>
    </>
  )
  // `useTheme` is a hook, so no early return may come before this one.
  return (
    <Paragraph style={{ fontFamily: fontFamily(useTheme(), 'textSmallcaps') }}>
      {suggestion ? <Suggestion>{line}</Suggestion> : line}
    </Paragraph>
  )
}

interface Props {
  user: ApplicantUser
  coverage: Coverage
  /**
   * A field that is absent here keeps the applicant's own value.
   */
  discrepancies: Discrepancies
}

/**
 * The applicant's data, one line for each field. Where the insurer has others, these are shown instead, in another colour.
 */
export const SuggestedFacts = ({ user, coverage, discrepancies }: Props) => (
  <>
    <Line label={messages.firstName} value={user.firstName} suggestion={discrepancies.firstName} />
    <Line label={messages.lastName} value={user.lastName} suggestion={discrepancies.lastName} />
    <Line label={messages.dob} value={user.dateOfBirth} suggestion={discrepancies.dateOfBirth} />
    <Line label={messages.groupId} value={getGroupId(coverage)} suggestion={discrepancies.groupId} />
    <Line
      label={messages.insuranceProviderInput}
      value={getPlanName(coverage)}
      suggestion={discrepancies.plan}
    />
    <Line label={messages.memberId} value={getMemberId(coverage)} suggestion={discrepancies.subscriberId} />
  </>
)
