import { messages } from '@zelto/translations/enrollment'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { FACILITY_LOCATOR_URL, PAYER_QUESTIONS_URL } from './payerLinks'
import { ProgressWText } from './ProgressWText'
import { largeLink, LargeText, Page, Title } from './revampParts'

/** For applicants of the government payer, who need a referral. */
export const PellarReferralRequired = () => (
  <Page>
    <ProgressWText />
    <Title text={messages.pellarWaitlistFirstStep} />
    <LargeText text={messages.pellarGoodNews} />
    <Notification title={messages.pellarToEnroll} description={messages.pellarToEnrollDescription} />
    <LargeText text={[messages.pellarNeedAssistance, { a: largeLink(FACILITY_LOCATOR_URL) }]} />
    <LargeText text={[messages.pellarWaitlistQuestions, { a: largeLink(PAYER_QUESTIONS_URL) }]} />
  </Page>
)
