import { followLink } from '@zelto/platform/links/followLink'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { Hr } from '@zelto/ui-kit/components/display/Hr'
import { Link } from '@zelto/ui-kit/components/text/Link'
import { BodyText, DecorativeText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type KitIconName } from '@zelto/ui-kit/icons/iconComponents'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { type ComponentProps, type ReactNode } from 'react'

// The components that the pages of `EnrollmentStatusScreenAppRevamp` share.

export const Page = ({ children }: { children: ReactNode }) => (
  <Flex direction="column" gap={3} width="100%">
    {children}
  </Flex>
)

export const Title = ({ text }: { text: KitMessage }) => (
  <DecorativeText typeScale="h1" accessibilityRole="header" text={text} />
)

export const LargeText = (props: Pick<ComponentProps<typeof BodyText>, 'text' | 'weight'>) => (
  <BodyText size="large" {...props} />
)

/** For messages with a link: turns the marked part of the text into one. */
export const largeLink = (address: string) => (content: ReactNode[]) => (
  <Link size="large" onPress={() => followLink(address)}>
    {content}
  </Link>
)

/** Says where to ask questions. */
export const Questions = () => (
  <LargeText weight="light" text={[messages.questionsV2, { a: largeLink(SUPPORT_REQUEST_URL) }]} />
)

interface LabelsProps {
  /** Shown above the labels. */
  text: KitMessage
  iconName: KitIconName
  labels: MessageDescriptor[]
}

/** A list of reasons or conditions, each with the same icon. */
export const Labels = ({ text, iconName, labels }: LabelsProps) => (
  <>
    <LargeText weight="light" text={text} />
    {labels.map(label => (
      <Flex key={label.id} align="center" gap={1}>
        <Icon name={iconName} width={24} height={24} stroke="gray900" />
        <FlexItem shrink={1}>
          <BodyText weight="bold" text={label} />
        </FlexItem>
      </Flex>
    ))}
    <Hr />
  </>
)
