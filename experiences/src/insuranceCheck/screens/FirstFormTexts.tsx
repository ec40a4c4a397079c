import { messages } from '@zelto/translations/enrollment'
import { Box } from '../parts/Box'
import { InsuranceHeading2 } from '../parts/headings'
import { Introduction, Paragraph } from '../parts/Paragraph'
import { useIsV1 } from '../useIsV1'
import { Consent } from './Consent'

// The two versions of the check (`useIsV1.ts`) have different texts.

interface Props {
  /** Whether the applicant comes through an employer or a health plan. */
  hasSponsor: boolean
}

interface IntroductionProps extends Props {
  /** The name of the sponsor's programme. */
  deploymentName?: string
}

/** The title of the first form, and the text above its fields. V1 has the same for everybody. */
export const FirstFormIntroduction = ({ hasSponsor, deploymentName = '' }: IntroductionProps) => {
  if (useIsV1())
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

/** The text below the fields of the first form. For people without a sponsor, V2 asks for their consent here. */
export const FirstFormNotes = ({ hasSponsor }: Props) => {
  if (useIsV1())
    return hasSponsor ? null : (
      <Box>
        <Paragraph message={messages.newInsuranceCoverage} />
        <Paragraph message={messages.insuranceDisclaimer} />
      </Box>
    )
  return hasSponsor ? <Paragraph message={messages.noCostToApplyEnterprise} /> : <Consent />
}
