import { type ReactNode } from 'react'
import { Flex } from '../../core/layout'
import { type BoxLook } from '../../core/viewStyle'

interface Props extends Pick<BoxLook, 'backgroundColor' | 'borderColor' | 'borderWidth'> {
  children?: ReactNode
}

/** The frame of a tag. It is as wide as its content, and keeps its height beside something higher. */
export const TagWrap = ({ children, ...look }: Props) => (
  <Flex align="flex-start">
    <Flex
      {...look}
      minHeight={24}
      borderRadius="A"
      paddingHorizontal={1}
      align="center"
      justify="center"
      gap={1}
    >
      {children}
    </Flex>
  </Flex>
)
