import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react'

type PortableTextElement = ReactElement<{ value?: { _type?: string }; children?: ReactNode }>

/** `PortableText` calls the blocks into which it puts nested lists "@list". */
const isNestedList = (child: ReactNode) =>
  isValidElement(child) && (child as PortableTextElement).props.value?._type === '@list'

/**
 * Separates the text of a list item from the lists that are nested in it. `PortableText` renders them in two ways
 * (`renderListItem` in `@portabletext/react`):
 *
 * | item                        | children                                                         |
 * | --------------------------- | ---------------------------------------------------------------- |
 * | normal                      | an array of the text and the nested lists                        |
 * | with a style, such as "h3"  | a single element for that style, which has this array as its children |
 */
export const splitListItem = (children: ReactNode) => {
  const styledBlock = isValidElement(children) ? (children as PortableTextElement) : undefined
  const parts = Children.toArray(styledBlock ? styledBlock.props.children : children)
  const text = parts.filter(part => !isNestedList(part))
  return {
    text,
    /** The text in its style. Undefined for a normal item. */
    styledBlock: styledBlock && cloneElement(styledBlock, undefined, text),
    nestedLists: parts.filter(isNestedList),
  }
}
