import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CalloutStyledBody, StandardBody } from './richTextStyles'
import { splitListItem } from './splitListItem'

const INDENT = 16

interface Props {
  /** How deep the list is nested, from 1. */
  level: number
  /** The position in the list, from 0. */
  index: number
  /** Shown in place of a bullet. */
  itemNumber?: number
  isInCalloutBlock?: boolean
  /** "blue", "purple" or "green". Only used in callouts. */
  color?: string
  /** What `PortableText` renders for the item: its text, and the lists that are nested in it. */
  children?: ReactNode
}

/** An item of a list in an article. Nested lists stand below its text. */
export const SanityListItem = ({
  level,
  index,
  itemNumber,
  isInCalloutBlock = false,
  color,
  children,
}: Props) => {
  const { text, styledBlock, nestedLists } = splitListItem(children)
  const Body = isInCalloutBlock ? CalloutStyledBody : StandardBody
  const colorProps = isInCalloutBlock && { color }
  const bullet = level % 2 ? '•' : '◦'
  return (
    <View role="listitem" style={[index > 0 && styles.laterItem, level === 1 && styles.topLevelItem]}>
      <View style={[styles.row, { paddingLeft: INDENT * (level - 1) }]}>
        <Body {...colorProps} aria-hidden={itemNumber === undefined}>
          {itemNumber ?? bullet}
        </Body>
        {styledBlock ? (
          <View style={styles.text}>{styledBlock}</View>
        ) : (
          <Body {...colorProps} style={styles.text}>
            {text}
          </Body>
        )}
      </View>
      {nestedLists.length > 0 && <View style={styles.nestedLists}>{nestedLists}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  laterItem: { marginTop: 8 },
  topLevelItem: { marginBottom: 8 },
  row: { flexDirection: 'row', gap: 8 },
  // Without `minWidth`, browsers would let a long word widen the row beyond the page.
  text: { flex: 1, minWidth: 0 },
  nestedLists: { marginTop: 8 },
})
