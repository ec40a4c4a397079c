/*
 * Builds the web portals' page for applicants without cover: thanks, the payer's conditions if
 * they can be listed, advice, and a notice that offers a talk with an advisor. The parts that name
 * the payer depend on `deployment`, the others are shown regardless.
 */
import { messages } from '@zelto/translations/enrollment'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { getWording } from './getWording'
import { findCriterionLabels } from './labels'
import { Labels, LargeText, Page, Questions, Title } from './revampParts'

interface Props extends Pick<EnrollmentStatusProps, 'deployment' | 'nonQualifications' | 'isReferral'> {
  onScheduleTimeWithAdvisor?: () => void
}

/** For applicants whom their payer doesn't cover. */
export const Unqual = ({
  deployment,
  nonQualifications = [],
  isReferral = false,
  onScheduleTimeWithAdvisor,
}: Props) => {
  // Keys without a label, and repeated ones, are gone here. The card needs a payer name as well as
  // a label: with 'Example Works' and no keys, it is left out, but the notice below still names
  // the payer in its description.
  const labels = findCriterionLabels(nonQualifications)
  return (
    <Page>
      <Title text={messages.unQualifiedTitle} />
      <LargeText weight="bold" text={getWording('thankYouForInterest', { isReferral })} />
      {deployment && labels.length > 0 && (
        <Labels
          text={[messages.criteriaHeader, { payerName: deployment }]}
          iconName="shield-check"
          labels={labels}
        />
      )}
      <LargeText weight="light" text={messages.consultPhysician} />
      <Notification
        title={messages.thinkYouShouldBeQualified}
        description={
          deployment && [messages.thinkYouShouldBeQualifiedDescription, { Deployment: deployment }]
        }
        action={{ text: messages.scheduleTIme, onPress: onScheduleTimeWithAdvisor }}
      />
      <Questions />
    </Page>
  )
}
