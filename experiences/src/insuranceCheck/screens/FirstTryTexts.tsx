import { messages } from '@zelto/translations/enrollment'
import { Box } from '../parts/Box'
import { InsuranceHeading2 } from '../parts/headings'
import { Introduction, Paragraph } from '../parts/Paragraph'
import { useIsOldVersion } from '../useIsOldVersion'
import { Consent } from './Consent'

interface Props {
  /** Whether the applicant comes through an employer or a health plan. */
  hasSponsor: boolean
}

/** The title of the first form, and what stands above its fields. */
export const FirstTryIntroduction = ({
  hasSponsor,
  deploymentName = '',
}: Props & {
  /** The programme of the employer or health plan. */
  deploymentName?: string
}) => {
  if (useIsOldVersion())
    return (
      <>
        <InsuranceHeading2 message={messages.insuranceFormHeader} />
        <Introduction message={messages.primaryInsuranceEntry} />
      </>
    )
  if (hasSponsor)
    return (
      <>
        <InsuranceHeading2 message={messages.goodNews} />
        <Introduction message={messages.zeltoIsOffered} values={{ deployment: deploymentName }} />
      </>
    )
  return (
    <>
      <InsuranceHeading2 message={messages.letsSeeIfCovered} />
      <Introduction message={messages.whenYouSubmitInfo} />
      <Introduction message={messages.ifNotCovered} />
    </>
  )
}

/** What stands below the fields of the first form. */
export const FirstTryNotes = ({ hasSponsor }: Props) => {
  const isOldVersion = useIsOldVersion()
  if (hasSponsor) return isOldVersion ? null : <Paragraph message={messages.noCostToApplyEnterprise} />
  if (!isOldVersion) return <Consent />
  return (
    <Box>
      <Paragraph message={messages.newInsuranceCoverage} />
      <Paragraph message={messages.insuranceDisclaimer} />
    </Box>
  )
}
