import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native'
import { Flex } from '../../core/layout'
import { InteractiveTag, type InteractiveTagProps } from './InteractiveTag'
import { StaticTag, type StaticTagProps } from './StaticTag'

// Room for the ring around the tag that has the focus: what reaches out of the list is cut off.
const styles = StyleSheet.create({ list: { flexGrow: 0, margin: -4 }, tags: { padding: 4 } })

const TagList = ({ children, tabIndex }: Pick<ScrollViewProps, 'children' | 'tabIndex'>) => (
  <ScrollView horizontal tabIndex={tabIndex} style={styles.list} contentContainerStyle={styles.tags}>
    <Flex gap={1}>{children}</Flex>
  </ScrollView>
)

// Several tags may be equal, so only their positions can be keys.
export const InteractiveTagList = ({ tags }: { tags: readonly InteractiveTagProps[] }) => (
  <TagList>
    {tags.map((tag, index) => (
      <InteractiveTag key={index} {...tag} />
    ))}
  </TagList>
)

export const StaticTagList = ({ tags }: { tags: readonly StaticTagProps[] }) => (
  // No tag in it takes the focus, so the list does: then arrow keys can scroll it.
  <TagList tabIndex={0}>
    {tags.map((tag, index) => (
      <StaticTag key={index} {...tag} />
    ))}
  </TagList>
)
