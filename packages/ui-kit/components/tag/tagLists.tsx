import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native'
import { Flex } from '../../core/layout'
import { InteractiveTag, type InteractiveTagProps } from './InteractiveTag'
import { StaticTag, type StaticTagProps } from './StaticTag'

// The list cuts off what reaches out of it. This padding leaves room for the outline of the tag that has the focus, and
// the margin takes it back, so that the layout stays the same.
const styles = StyleSheet.create({ list: { flexGrow: 0, margin: -4 }, tags: { padding: 4 } })

/** Tags in one row that scrolls to the side. */
const TagList = ({ children, tabIndex }: Pick<ScrollViewProps, 'children' | 'tabIndex'>) => (
  <ScrollView horizontal tabIndex={tabIndex} style={styles.list} contentContainerStyle={styles.tags}>
    <Flex gap={1}>{children}</Flex>
  </ScrollView>
)

// Some tags of a list may be equal, so the key of each is its position.
export const InteractiveTagList = ({ tags }: { tags: readonly InteractiveTagProps[] }) => (
  <TagList>
    {tags.map((tag, index) => (
      <InteractiveTag key={index} {...tag} />
    ))}
  </TagList>
)

export const StaticTagList = ({ tags }: { tags: readonly StaticTagProps[] }) => (
  // These tags can't get the focus, so the list itself can. Otherwise nobody could scroll it by the arrow keys.
  <TagList tabIndex={0}>
    {tags.map((tag, index) => (
      <StaticTag key={index} {...tag} />
    ))}
  </TagList>
)
