/*
 * Shows the buttons, icon buttons, spinner and text styles of the kit in their variants. Three
 * constant lists drive most samples, which combine them by nested maps, so adding a value to a
 * list extends each grid that uses it. Only the button group keeps state, namely which of its
 * buttons is selected; the other presses have no effect.
 */
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { ButtonGroup } from '@zelto/ui-kit/components/button/ButtonGroup'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { IconPressable } from '@zelto/ui-kit/components/button/IconPressable'
import { Spinner } from '@zelto/ui-kit/components/Spinner'
import {
  BodyText,
  CaptionText,
  DecorativeText,
  DisplayText,
  ErrorText,
  HeadingText,
} from '@zelto/ui-kit/components/text/Text'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { useState } from 'react'
import { type Page } from '../Page'

/**
 * "as const" keeps the exact words as types. Without it the mapped values would be plain strings,
 * too wide for a prop that takes only certain names.
 */
const VARIANTS = ['solid', 'outline', 'text', 'notification'] as const
const STATES = ['default', 'disabled', 'pending'] as const
const SIZES = ['small', 'medium', 'large'] as const

/**
 * Draws one row per variant and one button per state, 4 × 3 = 12 in all. onDarkBg changes the
 * ground and the buttons together, so that they stay matched.
 */
const States = ({ onDarkBg = false }) => (
  <Flex direction="column" gap={1} padding={1} backgroundColor={onDarkBg ? 'blue900' : 'white'}>
    {VARIANTS.map(variant => (
      <Flex key={variant} wrap="wrap" gap={1}>
        {STATES.map(state => (
          <Button key={state} {...{ variant, state, onDarkBg }} text={messages.continue} onPress={() => {}} />
        ))}
      </Flex>
    ))}
  </Flex>
)

/** A group that keeps what is selected. */
const Choice = ({ onDarkBg = false }) => {
  // Holds an index rather than a text, so exactly one button has value true. Pressing the selected
  // one again sets the same index and leaves it selected.
  const [selected, setSelected] = useState(0)
  const texts = [messages.yes, messages.no, messages.insightFeedbackOther]
  return (
    <Box width="100%" padding={1} backgroundColor={onDarkBg ? 'blue900' : 'white'}>
      <ButtonGroup
        onDarkBg={onDarkBg}
        buttons={texts.map((text, index) => ({ text, value: index === selected }))}
        onPress={(_button, index) => setSelected(index)}
      />
    </Box>
  )
}

/**
 * Where two lists are combined into one flat list, the key joins both values, such as
 * "smalldefault". The size alone would occur three times among the nine icon buttons.
 */
export const kitButtons: Page = {
  title: 'Kit: texts and buttons',
  samples: {
    'Button, variants and states': () => <States />,
    'Button on a dark ground': () => <States onDarkBg />,
    'Button, sizes, with icons': () =>
      SIZES.map(size => (
        <Button key={size} size={size} before="search" after="chevron-right" text={messages.continue} />
      )),
    'Button with a long text': () => <Button text={messages.contentFetchErrorMessage} />,
    // Starts with the first answer selected. The sample on the dark ground is a separate instance,
    // so a choice in one does not move the other.
    ButtonGroup: () => <Choice />,
    'ButtonGroup on a dark ground': () => <Choice onDarkBg />,
    'IconButton, sizes and states': () =>
      SIZES.flatMap(size =>
        STATES.map(state => (
          <IconButton key={size + state} {...{ size, state }} name="search" accessibilityLabel="Search" />
        )),
      ),
    // The fill is a function of the interaction state: blue100 while the icon is hovered or
    // pressed, white otherwise. The stroke stays the same throughout.
    IconPressable: () => (
      <IconPressable
        name="thumbs-up"
        stroke="blueBase"
        fill={({ hovered, pressed }) => (hovered || pressed ? 'blue100' : 'white')}
        accessibilityLabel="Helpful"
      />
    ),
    Spinner: () => <Spinner />,
    'BodyText, sizes and weights': () =>
      SIZES.flatMap(size =>
        (['light', 'regular', 'bold'] as const).map(weight => (
          <BodyText key={size + weight} {...{ size, weight }} text={messages.contentFetchErrorMessage} />
        )),
      ),
    'HeadingText, sizes': () =>
      ([1, 2, 3] as const).map(size => (
        <HeadingText key={size} size={size} text={messages.yourTreatmentJourney} />
      )),
    // Uses the same message as the heading samples, so the styles can be compared on equal text.
    DisplayText: () => <DisplayText text={messages.yourTreatmentJourney} />,
    DecorativeText: () => <DecorativeText text={messages.yourTreatmentJourney} />,
    CaptionText: () => <CaptionText text={messages.contentFetchErrorMessage} />,
    ErrorText: () => <ErrorText text={messages.contentFetchErrorMessage} />,
  },
}
