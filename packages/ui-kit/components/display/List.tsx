/*
 * Stacks rows in a column with a rule after each but the last, so three items get two rules. Rows
 * appear as `renderItem` returns them; a caller wraps them in `ListItem` to line them up with the
 * heading.
 */
import { type ComponentProps, Fragment, type ReactNode } from 'react'
import { Box, Flex } from '../../core/layout'
import { type KitMessage } from '../../intl/kitMessage'
import { HeadingText } from '../text/Text'
import { Hr } from './Hr'

export const ListItem = (props: ComponentProps<typeof Box>) => (
  <Box {...props} paddingHorizontal={3} paddingVertical={1.5} />
)

interface ListProps<Item> {
  heading?: KitMessage
  items?: readonly Item[]
  renderItem: (item: Item, index: number) => ReactNode
}

/** Rows with rules between them. */
export const List = <Item,>({ heading, items = [], renderItem }: ListProps<Item>) => {
  // Without items the heading is left out too.
  if (!items.length) return null
  return (
    <Flex direction="column">
      {heading && (
        <ListItem>
          <HeadingText size={3} text={heading} />
        </ListItem>
      )}
      {items.map((item, index) => (
        <Fragment key={index}>
          {renderItem(item, index)}
          {index < items.length - 1 && <Hr />}
        </Fragment>
      ))}
    </Flex>
  )
}
