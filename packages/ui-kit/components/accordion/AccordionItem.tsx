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

interface ControlledProps extends Pick<PressableProps, 'onPress'> {
  title?: ReactNode
  caption?: KitMessage
  body?: KitMessage
  pill?: PillProps
  /** The panel's, for screen readers. */
  id?: string
  variant?: AccordionItemVariant
  isExpanded: boolean
  /** The panel. */
  children?: ReactNode
}

/** A heading that shows and hides its panel, as its caller says. */
export const ControlledAccordionItem = ({
  title,
  caption,
  body,
  pill,
  id,
  variant = 'chevrons',
  isExpanded,
  onPress,
  children,
}: ControlledProps) => (
  <Box backgroundColor={isExpanded ? 'gray100' : 'white'}>
    <Pressable {...{ 'aria-controls': id }} aria-expanded={isExpanded} onPress={onPress}>
      <Box paddingHorizontal={3}>
        <Flex paddingVertical={2} gap={1} align="center">
          <FlexItem grow={1} shrink={1}>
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

type InitialState = 'closed' | 'open'

export interface AccordionItemProps extends Omit<ControlledProps, 'isExpanded' | 'onPress'> {
  initialState?: InitialState
}

/** A heading that shows and hides its panel. */
export const AccordionItem = ({ initialState = 'closed', ...rest }: AccordionItemProps) => {
  const [isExpanded, setExpanded] = useState(initialState === 'open')
  return <ControlledAccordionItem {...rest} isExpanded={isExpanded} onPress={() => setExpanded(is => !is)} />
}
