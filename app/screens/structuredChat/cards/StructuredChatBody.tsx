import { lookupTable } from '@zelto/theme/lookupTable'
import { Space } from '@zelto/theme/space'
import { type StructuredChatElement } from '@zelto/wire/structuredChat'
import { type ComponentType } from 'react'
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

interface Props {
  element: StructuredChatElement
  /** The place in the element around it. */
  index?: number
  style?: StyleProp<TextStyle>
}

const Container = ({ element: { items = [], selectAction } }: Props) => {
  const content = (
    <View style={styles.items}>
      {items.map((item, place) => (
        <StructuredChatBody key={place} element={item} index={place} />
      ))}
    </View>
  )
  return selectAction ? (
    <StructuredChatActionFactory action={selectAction}>{content}</StructuredChatActionFactory>
  ) : (
    content
  )
}

const Column = ({ element: { items = [], selectAction }, index }: Props) => {
  const content = (
    <View style={[styles.items, styles.centred]}>
      {items.map((item, place) => (
        <StructuredChatBody key={place} element={item} index={place} style={styles.centredText} />
      ))}
    </View>
  )
  return (
    <View style={styles.column}>
      {selectAction ? (
        <StructuredChatActionFactory action={selectAction} index={index}>
          {content}
        </StructuredChatActionFactory>
      ) : (
        content
      )}
    </View>
  )
}

const ColumnSet = ({ element: { columns = [] } }: Props) => (
  <View style={styles.columns}>
    {columns.map((column, place) => (
      <StructuredChatBody key={place} element={column} index={place} />
    ))}
  </View>
)

const ELEMENTS = lookupTable<Partial<Record<string, ComponentType<Props>>>>({
  TextBlock,
  Image: ({ element: { url } }) => url && <StructuredChatImage url={url} />,
  'Input.Text': ({ element: { id } }) => id && <StructuredChatTextInput id={id} />,
  Icon: ({ element: { name } }) => <StructuredChatIcon name={name} />,
  Container,
  Column,
  ColumnSet,
})

/** An element of a card. Unknown types draw nothing. */
export const StructuredChatBody = (props: Props) => {
  const Element = ELEMENTS[props.element.type]
  return Element ? <Element {...props} /> : null
}
