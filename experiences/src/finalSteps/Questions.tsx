/*
 * Renders a heading and a bulleted list of ways to ask questions, each a translated sentence with
 * a link inside. The caller's flag decides whether the line about an advisor is among them. Only
 * that line's link gets `pushLink`, as it leads to a path within the portal.
 */
import { SimpleBulletedListItem } from '@zelto/components/content/List'
import { Heading, TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { FAQ_URL } from '@zelto/utils/publicWebsite'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { linkTo } from '../linkTo'

/**
 * In React Native a text doesn't shrink within a row by default, so a long sentence could run past
 * the edge instead of wrapping.
 */
const styles = StyleSheet.create({ line: { marginBottom: 10 }, text: { flexShrink: 1 } })

interface LineProps {
  message: MessageDescriptor
  /** Renders the part of the message that is marked as a link: "<a>Contact</a> our support team" */
  a: (content: ReactNode) => ReactNode
}

/**
 * Calls `useMessageText` in a component of its own, so leaving out the advisor's line doesn't
 * change the order of hooks in `Questions`.
 */
const Line = ({ message, a }: LineProps) => (
  <View style={styles.line}>
    <SimpleBulletedListItem>
      <TessorBody size="small" lineHeightMultiplier={1.5} style={styles.text}>
        {useMessageText(message, { a })}
      </TessorBody>
    </SimpleBulletedListItem>
  </View>
)

interface Props {
  isAcceleratedOnboarding: boolean
  pushLink: (path: string) => void
}

/** Says where to ask questions, for applicants who have no call with the enrollment team. */
export const Questions = ({ isAcceleratedOnboarding, pushLink }: Props) => (
  <View>
    <Heading size={3} style={styles.line}>
      {useMessageText(messages.questionsHeader)}
    </Heading>
    {!isAcceleratedOnboarding && (
      <Line
        message={messages.connectWithAnEnrollmentAdvisor}
        a={linkTo('/enrollment/call-options', pushLink)}
      />
    )}
    <Line message={messages.contactOurSupportTeamWithSpecificQuestions} a={linkTo(SUPPORT_REQUEST_URL)} />
    <Line message={messages.checkOutOurFAQs} a={linkTo(FAQ_URL)} />
  </View>
)
