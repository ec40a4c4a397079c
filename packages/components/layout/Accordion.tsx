/*
 * Shows a bordered panel whose whole heading is a button that toggles the content below it. The
 * open state lives in the component, so a parent can neither set it nor learn of a change. The
 * chevron, `aria-expanded` and the content all follow that one state.
 */
import { Pressable } from '@zelto/ui-kit/components/Pressable'
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type ReactNode, useState } from 'react'

interface AccordionProps {
  title: KitMessage
  subtitle?: KitMessage
  /** Shown at the right end of the heading. */
  addlHeaderText?: KitMessage
  /**
   * Unmounted while the panel is closed, so state inside them is lost and starts anew at the next
   * opening.
   */
  children?: ReactNode
}

/** A panel with a heading. A press on the heading closes or opens the panel, which is open at first. */
export const Accordion = ({ title, subtitle, addlHeaderText, children }: AccordionProps) => {
  const [isOpen, setOpen] = useState(true)
  // The title's side starts from a width of 180 and grows; if the additional text doesn't fit
  // beside it, it wraps onto a line below.
  return (
    <Box borderWidth="thin" borderColor="gray300" borderRadius="A" overflow="hidden">
      <Pressable aria-expanded={isOpen} onPress={() => setOpen(is => !is)}>
        <Flex
          backgroundColor="white"
          paddingHorizontal={1.5}
          paddingVertical={0.5}
          align="center"
          justify="space-between"
          wrap="wrap"
          gap={1}
        >
          <FlexItem grow={1} shrink={1} basis={180}>
            <Flex align="baseline" wrap="wrap" gap={1}>
              <HeadingText size={3} text={title} />
              {subtitle && <BodyText size="small" color="gray700" text={subtitle} />}
            </Flex>
          </FlexItem>
          <Flex align="center" gap={3}>
            {addlHeaderText && <BodyText size="small" text={addlHeaderText} />}
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} width={16} height={16} stroke="blueBase" />
          </Flex>
        </Flex>
      </Pressable>
      {isOpen && (
        <Box backgroundColor="white" borderTopWidth="thin" borderTopColor="gray300">
          {children}
        </Box>
      )}
    </Box>
  )
}
