/*
 * Shows the chat package on one page: messages, banners, card parts and the resources screen. Two
 * helpers, banner and conversation, take what differs and return the sample function with its
 * surroundings, while the remaining samples are written out. Messages come from the package's own
 * CHAT_MESSAGES and are picked by position, so the order of that list matters here. The elements
 * passed to conversation are created when the module loads, and a wrong index would therefore fail
 * at import and not when the sample is drawn.
 */
import { CoachBanner } from '@zelto/chat/banners/CoachBanner'
import { SupportBanner } from '@zelto/chat/banners/SupportBanner'
import { Banner, UrgencyBanner } from '@zelto/chat/banners/UrgencyBanner'
import { ActionIsSelectedProvider, Icon } from '@zelto/chat/cards/Icon'
import { Image } from '@zelto/chat/cards/Image'
import { ResponseDataProvider, useResponseData } from '@zelto/chat/cards/ResponseData'
import { TextBlock } from '@zelto/chat/cards/TextBlock'
import { TextInput } from '@zelto/chat/cards/TextInput'
import { ChatItem } from '@zelto/chat/conversation/ChatItem'
import { ChatProvider } from '@zelto/chat/conversation/ChatProvider'
import { type ConversationMessage } from '@zelto/chat/conversation/ConversationMessage'
import { IncomingChatPlaceholder } from '@zelto/chat/conversation/IncomingChatPlaceholder'
import { Message } from '@zelto/chat/conversation/Message'
import { MessageImage } from '@zelto/chat/conversation/MessageImage'
import { MultiMessage } from '@zelto/chat/conversation/MultiMessage'
import { CommonSupportTopics } from '@zelto/chat/resources/CommonSupportTopics'
import { ResourcesScreen } from '@zelto/chat/resources/ResourcesScreen'
import { CHAT_MESSAGES } from '@zelto/chat/samples/messages'
import { ChatSLABanner } from '@zelto/experiences/chat/ChatSLABanner'
import { noop } from '@zelto/utils/noop'
import { type ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { type Page } from '../Page'
import { pictures } from '../pictures'

/**
 * The gap in wide separates the children of a sample, such as the messages of a conversation. Only
 * ResourcesScreen uses screen, which bounds its height.
 */
const styles = StyleSheet.create({
  wide: { width: '100%', gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  screen: { width: '100%', height: 120 },
})

const Wide = ({ children }: { children: ReactNode }) => <View style={styles.wide}>{children}</View>

/**
 * Gives the name and picture for CoachBanner. The sample without a picture builds a new object
 * from the name alone, and the typing sample reads the name from here as well.
 */
const coach = { fullname: 'Maria Lindqvist', photo_url: pictures.person.uri }

/**
 * Returns a function, so it is called in the samples record with the differences only. These are
 * spread last and win: passing a coach replaces the whole object, so one with just a fullname has
 * no photo_url left. As given is typed as a plain object, the compiler does not catch a misspelt
 * prop.
 */
const banner = (given: object) => () => (
  <Wide>
    <CoachBanner isVisible coach={coach} planDefinitionName="reversal" {...given} />
  </Wide>
)

/**
 * ChatProvider gets a fixed time in place of the clock, so times reckoned from it do not shift
 * from one day to the next. The Z sets it in UTC, which makes it the same instant in every time
 * zone.
 */
const conversation = (children: ReactNode) => () => (
  <ChatProvider now={new Date('2023-02-22T20:00:00Z')}>
    <Wide>{children}</Wide>
  </ChatProvider>
)

/**
 * The exclamation mark only tells the compiler that the entry exists. This page reads the indexes
 * 0, 3 and 6, so the list needs at least seven messages, with one of the person, the assistant and
 * the coach at these places.
 */
const question = CHAT_MESSAGES[0]!
const photos = [pictures.good.uri, pictures.person.uri]
/**
 * The spread copies the message and replaces content as a whole, so nothing of the original
 * content is left and the shared sample stays unchanged.
 */
const withPhotos: ConversationMessage = { ...question, content: { text: '', pictures: photos } }
/**
 * Taken from the end of the list, so a message appended there changes both MultiMessage samples.
 * They draw the same message and differ only in isMostRecentMessage.
 */
const parts = CHAT_MESSAGES.at(-1)!

/**
 * Prints the data held by the nearest ResponseDataProvider, so it has to be placed inside the same
 * provider as the inputs it is meant to reflect.
 */
const Typed = () => <Text>{JSON.stringify(useResponseData().data)}</Text>

/**
 * The sample with the long address repeats 20 characters four times, which makes a run of 80
 * without a space to test how a message wraps. The one that was not sent passes its error through
 * the Timestamp in the footer and not through ChatItem itself.
 */
export const chat: Page = {
  title: 'Chat package: messages, banners, cards',
  samples: {
    'Message: of the person, the assistant and the coach': conversation(
      [question, CHAT_MESSAGES[3]!, CHAT_MESSAGES[6]!].map(item => <Message key={item.id} item={item} />),
    ),
    'Message: with a link of the person, and a long address': conversation(
      <Message
        item={{
          ...question,
          content: {
            text: `Is [this one](https://example.com) good? ${'www.example.com/soup'.repeat(4)}`,
            pictures: [],
          },
        }}
      />,
    ),
    MessageImage: conversation(<MessageImage item={withPhotos} />),
    'MultiMessage: read': conversation(<MultiMessage item={parts} isMostRecentMessage={false} />),
    'MultiMessage: arriving': conversation(<MultiMessage item={parts} isMostRecentMessage />),
    'ChatItem: somebody is typing': conversation(
      <ChatItem type="coach" author={{ fullName: coach.fullname }}>
        <IncomingChatPlaceholder />
      </ChatItem>,
    ),
    'ChatItem: not sent': conversation(
      <ChatItem
        type="user"
        author={{}}
        footer={<ChatItem.Timestamp sentOn={question.sentOn} error="We could not send your message" />}
      >
        <ChatItem.Text type="user" text="Hello" />
      </ChatItem>,
    ),
    CoachBanner: banner({}),
    'CoachBanner: for an applicant': banner({ isApplicant: true }),
    'CoachBanner: another plan, no picture': banner({
      coach: { fullname: coach.fullname },
      planDefinitionName: 'diabetes-management',
    }),
    Banner: () => (
      <Wide>
        <Banner onPress={noop} />
      </Wide>
    ),
    'UrgencyBanner: stays away for two days': () => (
      <Wide>
        <UrgencyBanner />
      </Wide>
    ),
    SupportBanner: () => <SupportBanner onPressContactSupport={noop} />,
    ChatSLABanner: () => <ChatSLABanner onPressContactSupport={noop} />,
    'Icon: of an action': () => (
      <View style={styles.row}>
        {[false, true].map(isSelected => (
          <ActionIsSelectedProvider key={`${isSelected}`} isSelected={isSelected}>
            <Icon name="thumbsUp" />
            <Icon name="thumbsDown" />
          </ActionIsSelectedProvider>
        ))}
      </View>
    ),
    'Image: of a card': () => (
      <Wide>
        <Image source={pictures.good} />
      </Wide>
    ),
    'TextInput: of a card': () => (
      <ResponseDataProvider>
        <Wide>
          <TextInput id="meal" placeholder="What did you eat?" />
          <TextInput id="feeling" placeholder="How do you feel?" />
          <Typed />
        </Wide>
      </ResponseDataProvider>
    ),
    // Each text names its own size, so a line can be matched to its prop on the page. The sizes
    // are also the keys and must differ. The last two blocks leave the size out and show weight
    // and alignment instead.
    TextBlock: () => (
      <Wide>
        {['extraLarge', 'large', 'medium', 'default', 'small'].map(size => (
          <TextBlock key={size} size={size} text={`A text of the size ${size}`} />
        ))}
        <TextBlock weight="lighter" text="Lighter" />
        <TextBlock weight="bolder" horizontalAlignment="center" text="Bolder, in the middle" />
      </Wide>
    ),
    'CommonSupportTopics: on the reversal plan': () => (
      <Wide>
        <CommonSupportTopics planDefinitionName="reversal" />
      </Wide>
    ),
    'CommonSupportTopics: on another plan': () => (
      <Wide>
        <CommonSupportTopics />
      </Wide>
    ),
    ResourcesScreen: () => (
      <View style={styles.screen}>
        <ResourcesScreen />
      </View>
    ),
  },
}
