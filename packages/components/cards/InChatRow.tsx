import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type ReactNode } from 'react'

export interface InChatRowProps {
  /** Keeps the row as high as its content. Otherwise it fills the height that its parent has left. */
  isMobile?: boolean
  testID?: string
  hasTopBorder?: boolean
  /** In units of the kit's spacing, as is `paddingBottom`. */
  paddingTop?: number
  paddingBottom?: number
  /** Stands at the right of the children. */
  sideContent?: ReactNode
  children?: ReactNode
}

/** The layout that all rows of the assistant's answer in the chat share. */
export const InChatRow = ({
  isMobile,
  testID,
  hasTopBorder = true,
  paddingTop = 1,
  paddingBottom = 1,
  sideContent,
  children,
}: InChatRowProps) => (
  <FlexItem {...(!isMobile && { grow: 1, shrink: 1 })}>
    <Flex
      testID={testID}
      gap={1}
      align="center"
      borderTopWidth={hasTopBorder ? 'thin' : undefined}
      borderTopColor="gray300"
      paddingTop={paddingTop}
      paddingBottom={paddingBottom}
    >
      <FlexItem grow={1} shrink={1} basis={0}>
        <Flex direction="column" justify="center">
          {children}
        </Flex>
      </FlexItem>
      {sideContent}
    </Flex>
  </FlexItem>
)
