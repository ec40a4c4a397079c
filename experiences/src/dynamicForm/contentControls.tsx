// Controls for questions that ask nothing, and only show something.

import { Button } from '@zelto/components/buttons/Button'
import { Callout } from '@zelto/components/notices/Callout'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { followLink } from '@zelto/platform/links/followLink'
import { LOW_FOR_ANNOUNCEMENT, useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { type ComponentProps, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { DateTimeConfirmation } from './DateTimeConfirmation'
import { findMessage } from './formRules'
import { IconItem } from './IconItem'
import { InformationalContent } from './InformationalContent'
import { PatientTestimony } from './PatientTestimony'
import { type QuestionControlProps } from './QuestionControlProps'

const styles = StyleSheet.create({
  // Mostly it is all that its page has to say. Exactly in the middle it would seem too high.
  icon: { marginTop: 32 },
  // Takes some of the space at the top of the page, which its button needs.
  iconInLowWindow: { marginTop: -20 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12 },
})

/**
 * The label arrives with the values for its placeholders, so only the description has to be joined
 * with `values` here. The cast of the intent means that the compiler doesn't check whether
 * `Callout` knows it.
 */
const CalloutControl = ({ question, labelMessage, values, style }: QuestionControlProps) => {
  const message = findMessage(question.description)
  return (
    <Callout
      intent={question.intent as ComponentProps<typeof Callout>['intent']}
      title={labelMessage}
      description={message && { message, values }}
      style={style}
    />
  )
}

/**
 * The text comes from the label of the question, not from its `description`. Without a text
 * nothing is rendered, so the space below the question, which `style` brings, goes too.
 */
const DescriptionControl = ({ question, labelMessage, style }: QuestionControlProps) => {
  // Called before the check for a text, since hooks have to run in the same order on every render.
  const text = useMessageText(labelMessage)
  return text ? (
    <TessorBody size={16} lineHeightMultiplier={1.4} style={[{ textAlign: question.textAlign }, style]}>
      {text}
    </TessorBody>
  ) : null
}

/**
 * The URL of a link is also its key, so the links of one question need different URLs. A question
 * without `linkOptions` gives an empty row, which still takes up the space of `style`.
 */
const LinksControl = ({ question: { linkOptions = [] }, style }: QuestionControlProps) => (
  <View style={[styles.links, style]}>
    {linkOptions.map(({ url, labelMessageKey }) => (
      <Button
        key={url}
        appearance="link"
        intent="secondary"
        labelMessage={findMessage(labelMessageKey)}
        onPress={() => followLink(url)}
      />
    ))}
  </View>
)

/**
 * `style` comes last, so a top margin in it would win over the one that is chosen here.
 */
const IconControl = ({ question, labelMessage, style }: QuestionControlProps) => {
  // In a low window the item starts 52 higher than otherwise, at -20 instead of 32.
  const isLow = useIsLowWindow(LOW_FOR_ANNOUNCEMENT)
  return (
    <IconItem
      hasDiscs
      icon={question.icon}
      title={labelMessage}
      description={findMessage(question.description)}
      style={[isLow ? styles.iconInLowWindow : styles.icon, style]}
    />
  )
}

/**
 * The quotation becomes the large title of the card, while the label of the question stands
 * further down as `header`, below the picture and the icon.
 */
const TestimonyControl = ({ question, labelMessage, style }: QuestionControlProps) => (
  <PatientTestimony
    testimony={findMessage(question.testimony)}
    avatarUrl={question.avatarUrl}
    icon={question.icon}
    header={labelMessage}
    description={findMessage(question.description)}
    patientInfo={findMessage(question.patientInfo)}
    style={style}
  />
)

/**
 * Only the date and the time of the question are used. A label or description would not be shown.
 */
const AppointmentControl = ({ question: { date, time }, style }: QuestionControlProps) => (
  <DateTimeConfirmation {...{ date, time, style }} />
)

/**
 * Title, description and `quoterInfo` are handed on just as the question has them, without
 * `findMessage`, and `interpolation` goes along with them. Only the label is a finished message
 * with its values.
 */
const InformationControl = ({ question, labelMessage, style }: QuestionControlProps) => {
  const { title, description, quoterInfo, imageUrl, icon, interpolation } = question
  return (
    <InformationalContent
      {...{ title, description, quoterInfo, imageUrl, icon, interpolation, style }}
      header={labelMessage}
    />
  )
}

/** The controls by the type of the question. */
export const contentControls: Partial<Record<string, ComponentType<QuestionControlProps>>> = {
  callout: CalloutControl,
  description: DescriptionControl,
  linkOptions: LinksControl,
  iconItem: IconControl,
  patientTestimony: TestimonyControl,
  dateTimeConfirmation: AppointmentControl,
  informationalContent: InformationControl,
}
