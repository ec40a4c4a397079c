/*
 * Turns the elements in the body of a card into components, going down their tree.
 * StructuredChatBody picks a component by the type of the element, and Container, Column and
 * ColumnSet use it again for what they hold. If a container or column has a selectAction, its
 * content is wrapped in StructuredChatActionFactory, so that the whole part can be pressed.
 */
import { lookupTable } from '@zelto/theme/lookupTable'
import { Space } from '@zelto/theme/space'
import { type StructuredChatElement } from '@zelto/wire/structuredChat'
import { type ComponentType, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { StructuredChatActionFactory } from './StructuredChatActionFactory'
import { StructuredChatIcon } from './StructuredChatIcon'
import { StructuredChatImage } from './StructuredChatImage'
import { StructuredChatTextInput } from './StructuredChatTextInput'
import { TextBlock } from './TextBlock'

const styles = StyleSheet.create({
  items: { gap: Space[4] },
  columns: { flexDirection: 'row', justifyContent: 'space-around' },
  column: { flex: 1 },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
})

interface ElementProps {
  element: StructuredChatElement
  /**
   * The place of a column among its neighbours. The columns of a rating are its answers, and this is how the chosen one is known.
   */
  index?: number
  /**
   * Column passes this to centre its texts, and TextBlock applies it. A Container or ColumnSet
   * within a column doesn't hand it on.
   */
  style?: StyleProp<TextStyle>
}

interface PressableContentProps {
  /** What a press does. Without an action, nothing can be pressed. */
  action: StructuredChatElement['selectAction']
  index?: number
  children: ReactNode
}

const PressableContent = ({ action, index, children }: PressableContentProps) =>
  action ? (
    <StructuredChatActionFactory action={action} index={index}>
      {children}
    </StructuredChatActionFactory>
  ) : (
    children
  )

/**
 * The index that a container gets is not passed on, so a press on it doesn't mark it as chosen.
 */
const Container = ({ element: { items = [], selectAction } }: ElementProps) => (
  <PressableContent action={selectAction}>
    <View style={styles.items}>
      {items.map((item, index) => (
        <StructuredChatBody key={index} element={item} index={index} />
      ))}
    </View>
  </PressableContent>
)

/**
 * Two counts meet here: `index` is the place of the column and goes to its action, while
 * `itemIndex` only numbers the items within it.
 */
const Column = ({ element: { items = [], selectAction }, index }: ElementProps) => (
  <View style={styles.column}>
    <PressableContent action={selectAction} index={index}>
      <View style={[styles.items, styles.centred]}>
        {items.map((item, itemIndex) => (
          <StructuredChatBody key={itemIndex} element={item} index={itemIndex} style={styles.centredText} />
        ))}
      </View>
    </PressableContent>
  </View>
)

const ColumnSet = ({ element: { columns = [] } }: ElementProps) => (
  <View style={styles.columns}>
    {columns.map((column, index) => (
      <StructuredChatBody key={index} element={column} index={index} />
    ))}
  </View>
)

/**
 * Container, Column and ColumnSet use StructuredChatBody, which is defined further down. That
 * works because they read it only when they render.
 */
const COMPONENTS = lookupTable<Partial<Record<string, ComponentType<ElementProps>>>>({
  TextBlock,
  // An image without a url, like a text input without an id, shows nothing, since the component
  // behind it requires the value.
  Image: ({ element: { url } }) => url && <StructuredChatImage url={url} />,
  'Input.Text': ({ element: { id } }) => id && <StructuredChatTextInput id={id} />,
  Icon: ({ element: { name } }) => <StructuredChatIcon name={name} />,
  Container,
  Column,
  ColumnSet,
})

/** An element of a card, with all elements within it. The bot sends its `type`. An unknown type shows nothing. */
export const StructuredChatBody = (props: ElementProps) => {
  const Element = COMPONENTS[props.element.type]
  return Element ? <Element {...props} /> : null
}
