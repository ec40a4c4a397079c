import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CalloutStyledBody, StandardBody } from './richTextStyles'

const INDENT = 16
const BULLETS = ['◦', '•'] as const

const styles = StyleSheet.create({
  following: { marginTop: 8 },
  topLevel: { marginBottom: 8 },
  row: { flexDirection: 'row', gap: 8 },
  // Without the width, a long word would push the row out of the page.
  own: { flex: 1, minWidth: 0 },
  nested: { marginTop: 8 },
})

type Element = ReactElement<{ value?: { _type?: string }; children?: ReactNode }>

const isNestedList = (child: ReactNode) =>
  isValidElement(child) && (child as Element).props.value?._type === '@list'

interface Props {
  /** From 1. */
  level: number
  /** Its place in its list, from 0. */
  index: number
  /** Stands in place of the bullet. */
  itemNumber?: number
  isInCalloutBlock?: boolean
  /** The name of a callout's colour. */
  color?: string
  /** Texts and nested lists; for an item with a style of its own, the block that holds them. */
  children?: ReactNode
}

export const SanityListItem = ({
  level,
  index,
  itemNumber,
  isInCalloutBlock = false,
  color,
  children,
}: Props) => {
  const block = isValidElement(children) ? (children as Element) : undefined
  const parts = Children.toArray(block ? block.props.children : children)
  const nestedLists = parts.filter(isNestedList)
  const own = parts.filter(part => !isNestedList(part))
  const Body = isInCalloutBlock ? CalloutStyledBody : StandardBody
  const look = isInCalloutBlock && { color }
  return (
    <View role="listitem" style={[index > 0 && styles.following, level === 1 && styles.topLevel]}>
      <View style={[styles.row, { paddingLeft: INDENT * (level - 1) }]}>
        <Body {...look} aria-hidden={itemNumber === undefined}>
          {itemNumber ?? BULLETS[level % 2]}
        </Body>
        {block ? (
          <View style={styles.own}>{cloneElement(block, undefined, own)}</View>
        ) : (
          <Body {...look} style={styles.own}>
            {own}
          </Body>
        )}
      </View>
      {nestedLists.length > 0 && <View style={styles.nested}>{nestedLists}</View>}
    </View>
  )
}
