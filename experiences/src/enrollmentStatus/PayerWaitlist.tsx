/*
 * Shows a fixed text, the same for any status, to applicants of the government payer.
 * `EnrollmentStatusScreen` puts it in place of its whole usual page, so the heading has to be here
 * too. Values that are functions turn marked parts of a message into bold text or links.
 */
import { Heading, TessorRun } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/enrollment'
import { type ReactNode } from 'react'
import { View } from 'react-native'
import { linkTo } from '../linkTo'
import { Paragraph } from './Paragraph'
import { FACILITY_LOCATOR_URL, PAYER_QUESTIONS_URL } from './payerLinks'

/**
 * Passed as the value `styleB`: the formatter calls it with the content of that tag in the
 * message, so the key has to match the tag name in the translations. `linkTo(url)` returns a
 * function of the same kind for `a`.
 */
const bold = (content: ReactNode) => <TessorRun weight="bold">{content}</TessorRun>

/** What applicants of the government payer have to do next. */
export const PayerWaitlist = () => (
  <View>
    <Heading>{useMessageText(messages.pellarWaitlistFirstStep)}</Heading>
    <Paragraph message={messages.pellarWaitlistCommunityCare} />
    <Paragraph message={messages.pellarWaitlistReferral} />
    <Paragraph message={{ message: messages.pellarWaitlistWhatsNext, values: { styleB: bold } }} />
    <Paragraph message={messages.pellarWaitlistInstructions} />
    <Paragraph
      message={{ message: messages.pellarWaitlistReachOut, values: { a: linkTo(FACILITY_LOCATOR_URL) } }}
    />
    <Paragraph
      message={{
        message: messages.pellarWaitlistQuestionsSupport,
        values: { a: linkTo(PAYER_QUESTIONS_URL) },
      }}
    />
  </View>
)
