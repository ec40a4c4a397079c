import { type ReactNode, useState } from 'react'
import { Box, Flex, FlexItem } from '../../core/layout'
import { Icon } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { type KitMessage } from '../../intl/kitMessage'
import { Hr } from '../display/Hr'
import { Pill, type PillProps } from '../display/Pill'
import { Pressable, type PressableProps } from '../Pressable'
import { BodyText, CaptionText } from '../text/Text'

const ICONS = {
  chevrons: { open: 'chevron-up', closed: 'chevron-down' },
  maths: { open: 'minus-circle', closed: 'add-circle' },
} satisfies Record<string, Record<'open' | 'closed', KitIconName>>

export type AccordionItemVariant = keyof typeof ICONS

interface HeadingProps {
  title?: ReactNode
  /** A small text beside the title. */
  caption?: KitMessage
  /** A text below the title. */
  body?: KitMessage
  /** Stands beside `body`. */
  pill?: PillProps
}

const HeadingTexts = ({ title, caption, body, pill }: HeadingProps) => (
  <Flex direction="column" gap={0.5}>
    <Flex wrap="wrap" align="baseline" gap={1}>
      <BodyText weight="bold">{title}</BodyText>
      {caption && <CaptionText weight="light" color="gray700" text={caption} />}
    </Flex>
    {(body || pill) && (
      <Flex wrap="wrap" gap={1}>
        {body && <BodyText text={body} />}
        {pill && <Pill {...pill} />}
      </Flex>
    )}
  </Flex>
)

interface ControlledProps extends HeadingProps, Pick<PressableProps, 'onPress'> {
  /** The id of the panel. With it, screen readers in browsers can go from the heading to the panel. */
  id?: string
  /** Which icons show whether the panel is open. */
  variant?: AccordionItemVariant
  isExpanded: boolean
  /** The content of the panel. */
  children?: ReactNode
}

/**
 * A heading that can be pressed, with a panel that is drawn while `isExpanded` is true. The caller changes that in
 * `onPress`.
 */
export const ControlledAccordionItem = ({
  id,
  variant = 'chevrons',
  isExpanded,
  onPress,
  children,
  ...heading
}: ControlledProps) => (
  <Box backgroundColor={isExpanded ? 'gray100' : 'white'}>
    <Pressable aria-controls={id} aria-expanded={isExpanded} onPress={onPress}>
      <Box paddingHorizontal={3}>
        <Flex paddingVertical={2} gap={1} align="center">
          <FlexItem grow={1} shrink={1}>
            <HeadingTexts {...heading} />
          </FlexItem>
          <Icon
            name={ICONS[variant][isExpanded ? 'open' : 'closed']}
            width={18}
            height={18}
            stroke="blueBase"
          />
        </Flex>
      </Box>
      <Hr />
    </Pressable>
    {isExpanded && (
      <Box nativeID={id} paddingHorizontal={3}>
        <Box paddingVertical={2}>{children}</Box>
        <Hr />
      </Box>
    )}
  </Box>
)

export interface AccordionItemProps extends Omit<ControlledProps, 'isExpanded' | 'onPress'> {
  initialState?: 'closed' | 'open'
}

/** The same, but it opens and closes its panel itself. */
export const AccordionItem = ({ initialState = 'closed', ...rest }: AccordionItemProps) => {
  const [isExpanded, setExpanded] = useState(initialState === 'open')
  return (
    <ControlledAccordionItem
      {...rest}
      isExpanded={isExpanded}
      onPress={() => setExpanded(wasExpanded => !wasExpanded)}
    />
  )
}
