/*
 * Fills a page with samples of surfaces and notices, nearly all fed from a few constants: one long
 * text, one list of items and two actions that do nothing. Samples are plain functions without
 * state. Where a window has to open and close, Opener holds that state, takes the window component
 * as a prop and wraps the given children in a heading and a closing button. Panel adds the padding
 * where a surface is shown with bare text inside.
 */
import { Accordion as FramedAccordion } from '@zelto/components/layout/Accordion'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { Accordion } from '@zelto/ui-kit/components/accordion/Accordion'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { Hr } from '@zelto/ui-kit/components/display/Hr'
import { List, ListItem } from '@zelto/ui-kit/components/display/List'
import { Pill } from '@zelto/ui-kit/components/display/Pill'
import { ProgressBar } from '@zelto/ui-kit/components/display/ProgressBar'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { BottomSheet } from '@zelto/ui-kit/components/surface/BottomSheet'
import { Card } from '@zelto/ui-kit/components/surface/Card'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'
import { Shadow } from '@zelto/ui-kit/components/surface/Shadow'
import { Link } from '@zelto/ui-kit/components/text/Link'
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { TooltipContent } from '@zelto/ui-kit/components/tooltip/TooltipContent'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { type ReactNode, useState } from 'react'
import { type Page } from '../Page'

/**
 * One element is enough for the whole page. A React element is an immutable description, so it can
 * stand in many places at once, and each place gets its own instance.
 */
const LONG = <BodyText text={messages.supplyShipmentsInfo} />
/**
 * Both accordion samples and the list read these items, so a change here shows in all three. The
 * entries differ on purpose in their optional fields: a caption, then a body with a pill, then an
 * initial state. The map at the end gives each of them the same long text as children. Without "as
 * const" the type of 'open' would widen to string. The ids have to stay distinct.
 */
const ITEMS = [
  { title: 'Dra. Guadalupe Fernández de Córdoba', caption: messages.course, id: 'first' },
  {
    title: 'Dolores Huerta',
    body: messages.insightFeedbackOther,
    pill: { text: messages.course },
    id: 'second',
  },
  { title: 'Ana Ruiz', initialState: 'open' as const, id: 'third' },
].map(item => ({ ...item, children: LONG }))
/**
 * The press handler is empty, so a press changes nothing on the page. Two notifications share this
 * object.
 */
const action = { text: messages.learnMore, onPress: () => {} }
/**
 * The name equals that of the prop, which lets the notification with two actions take both through
 * one shorthand spread. Renaming the constant would pass a prop of another name.
 */
const actionSecondary = { text: messages.submitSupportRequest, onPress: () => {} }

/** Shows a window once its button is pressed. */
const Opener = ({ Window, children }: { Window: typeof Modal | typeof BottomSheet; children: ReactNode }) => {
  // Each Opener has its own state, so opening one window leaves those of the other samples closed.
  // All start closed.
  const [isOpen, setOpen] = useState(false)
  // The button above the window is the one way to open it. Closing has two ways that end in the
  // same state: the window's own onClose and the button below the children. The hook
  // useMessageText is called in the middle of the JSX, which is allowed because it runs on each
  // render, open or not. Putting the window behind a condition on isOpen would make that call
  // conditional and break the order of hooks.
  return (
    <>
      <Button text={messages.learnMore} onPress={() => setOpen(true)} />
      <Window
        accessibilityLabel={useMessageText(messages.course)}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
      >
        <Flex direction="column" gap={2} padding={3}>
          <HeadingText size={2} text={messages.course} />
          {children}
          <Button text={messages.close} onPress={() => setOpen(false)} />
        </Flex>
      </Window>
    </>
  )
}

/**
 * The children are optional in the type, so an empty Panel is just a padded box.
 */
const Panel = ({ children }: { children?: ReactNode }) => <Box padding={2}>{children}</Box>

/**
 * Opener is passed the component itself, as in Window={Modal}, and not an element, since it must
 * set isOpen and onClose on it. The sample with more than fits repeats the long text nine times.
 * Its keys are the indexes 0 to 8, which is enough for a list that never changes its order or
 * length.
 */
export const kitSurfaces: Page = {
  title: 'Kit: surfaces and notices',
  samples: {
    'Notification, variants': () =>
      (['default', 'error', 'success', 'warning'] as const).map(variant => (
        <Box key={variant} width="100%">
          <Notification
            variant={variant}
            iconName="information-circle"
            title={messages.spanishCalloutTitle}
            description={messages.contentFetchErrorMessage}
            onClose={() => {}}
          />
        </Box>
      )),
    'With one action, with two, small': () => (
      <Flex direction="column" gap={1}>
        <Notification iconName="alert-diamond" title={messages.spanishCalloutTitle} action={action} />
        <Notification
          iconName="alert-diamond"
          title={messages.spanishCalloutTitle}
          description={messages.supplyShipmentsInfo}
          {...{ action, actionSecondary }}
          onClose={() => {}}
        />
        <Notification
          size="small"
          title={messages.spanishCalloutTitle}
          description={messages.supplyShipmentsInfo}
        />
      </Flex>
    ),
    'Modal: the button opens it': () => <Opener Window={Modal}>{LONG}</Opener>,
    'Modal with more than fits': () => (
      <Opener Window={Modal}>
        {Array.from({ length: 9 }, (_, key) => (
          <Box key={key}>{LONG}</Box>
        ))}
      </Opener>
    ),
    'BottomSheet: the button opens it': () => <Opener Window={BottomSheet}>{LONG}</Opener>,
    // Here the accordion gets its items and nothing else, so it shows its defaults. The next
    // sample passes the same items with two more props, so a difference between the two comes from
    // those props.
    Accordion: () => (
      <Box width="100%">
        <Accordion items={ITEMS} />
      </Box>
    ),
    'Accordion, exclusive, with plus and minus': () => (
      <Box width="100%">
        <Accordion items={ITEMS} variant="exclusive" itemVariant="maths" />
      </Box>
    ),
    'Accordion of the library': () => (
      <Box width="100%">
        <FramedAccordion
          title={messages.yourTreatmentJourney}
          subtitle={messages.treatmentJourneyCardHelper}
          addlHeaderText={messages.course}
        >
          <Panel>{LONG}</Panel>
        </FramedAccordion>
      </Box>
    ),
    'Pill, variants': () =>
      (['blue', 'purple', 'yellow', 'red', 'green', 'gray'] as const).map(variant => (
        <Pill key={variant} variant={variant} text={messages.course} iconName="book-flip-page" />
      )),
    'Card, on a light and on a dark ground': () => (
      <Flex direction="column" gap={3} padding={2}>
        <Card>
          <Panel>{LONG}</Panel>
        </Card>
        <Box backgroundColor="blue900" padding={2}>
          <Card onDarkBg>
            <Panel>{LONG}</Panel>
          </Card>
        </Box>
      </Flex>
    ),
    // There are two paddings: the outer one keeps space free around the shadow, the Panel's keeps
    // the text off the edge.
    Shadow: () => (
      <Box padding={2}>
        <Shadow borderTopRadius="D">
          <Panel>{LONG}</Panel>
        </Shadow>
      </Box>
    ),
    'List with its heading': () => (
      <Box width="100%">
        <List
          heading={messages.courseActivitiesHeaderTitle}
          items={ITEMS}
          renderItem={({ title }) => (
            <ListItem>
              <BodyText>{title}</BodyText>
            </ListItem>
          )}
        />
      </Box>
    ),
    Hr: () => (
      <Box width="100%">
        <Hr />
      </Box>
    ),
    // The size serves as key and as prop, so the sizes must not repeat. The progress bars below do
    // the same with percent, and take both ends of the range and a value between them.
    Link: () =>
      (['small', 'medium', 'large'] as const).map(size => (
        <Link key={size} size={size} text={messages.submitSupportRequest} onPress={() => {}} />
      )),
    'ProgressBar: 0, 40 and 100 percent': () => (
      <Flex direction="column" gap={2} width="100%">
        {[0, 40, 100].map(percent => (
          <ProgressBar key={percent} percent={percent} />
        ))}
      </Flex>
    ),
    'TooltipContent with its arrows': () => (
      <Flex wrap="wrap" gap={3} padding={2}>
        {(['top', 'bottom', 'left', 'right'] as const).map(arrow => (
          <TooltipContent key={arrow} arrow={arrow} variant="dark" title={messages.course} />
        ))}
        <TooltipContent arrow="bottom" title={messages.course} body={messages.recentlyShippedInfo} />
      </Flex>
    ),
  },
}
