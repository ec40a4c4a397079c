// The components with which `PortableText` shows the blocks of an article, called "serializers". Phones don't know the HTML
// elements that the library uses by default, so each kind of block, list and mark needs a component here.

import {
  type PortableTextBlock,
  type PortableTextComponentProps,
  type PortableTextReactComponents,
} from '@portabletext/react'
import { type CalloutBlock, type ImageBlock } from '@zelto/wire/content'
import { StyleSheet, View } from 'react-native'
import { List } from '../List'
import { ArticleCallout } from './ArticleCallout'
import { FigureBlock } from './FigureBlock'
import { linkMark, marks } from './marks'
import { SanityListItem } from './SanityListItem'
import { TableFieldBlock } from './TableFieldBlock'
import { TextBlock } from './TextBlock'
import { VideoSerializer } from './VideoSerializer'

type Serializers = Partial<PortableTextReactComponents>

/** The components for paragraphs, headings and lists. In a callout their sizes, colours and margins are different. */
const textSerializers = ({ isInCalloutBlock }: { isInCalloutBlock: boolean }) =>
  ({
    block: ({ value, children }: PortableTextComponentProps<PortableTextBlock>) => (
      <TextBlock value={value} isInCalloutBlock={isInCalloutBlock}>
        {children}
      </TextBlock>
    ),
    list: ({ value, children }) => (
      <List role="list" style={!isInCalloutBlock && value.level === 1 && styles.topLevelList}>
        {children}
      </List>
    ),
    listItem: ({ value: { listItem: kind, level = 1, style }, index, children }) => {
      if (kind !== 'bullet' && kind !== 'number') return null
      return (
        <SanityListItem
          level={level}
          index={index}
          itemNumber={kind === 'number' ? index + 1 : undefined}
          isInCalloutBlock={isInCalloutBlock}
          // In a callout, editors choose the colour of a text as its style: "purple".
          color={style}
        >
          {children}
        </SanityListItem>
      )
    },
  }) satisfies Serializers

const Figure = ({ value }: { value: ImageBlock }) => <FigureBlock value={value} />
const MobileFigure = ({ value }: { value: ImageBlock }) => <FigureBlock value={value} isMobile />

const Callout = ({ value: { color, title, contents } }: { value: CalloutBlock }) => (
  <View style={styles.callout}>
    <ArticleCallout color={color} title={title} blocks={contents ?? []} serializers={calloutSerializers} />
  </View>
)

const commonSerializers = {
  marks,
  // Line breaks stay characters of the text. By default the library makes them HTML elements.
  hardBreak: false,
  unknownMark: ({ children }) => children,
  unknownType: () => null,
  types: { image: Figure, figure: Figure, calloutBlock: Callout, tableField: TableFieldBlock },
} satisfies Serializers

/**
 * For the blocks in a callout. They don't get the handlers of the article: links open in the browser, and videos aren't shown.
 * Pictures are never as wide as the window, since the callout is narrower.
 */
export const calloutSerializers: Serializers = {
  ...commonSerializers,
  ...textSerializers({ isInCalloutBlock: true }),
  types: { ...commonSerializers.types, video: () => null },
}

const bodyTextSerializers = textSerializers({ isInCalloutBlock: false })

interface Options {
  /** Makes pictures as wide as the window. */
  isMobile: boolean
  handleOpenVideo: (url: string) => void
  handleLinkPress: (url: string) => void
}

/**
 * For the body of an article. Memoize the result, as `RichText` does: each call makes new components for links and videos, so
 * React would mount them again, and a link that has the focus would lose it.
 */
export const serializersFor = ({ isMobile, handleOpenVideo, handleLinkPress }: Options): Serializers => ({
  ...commonSerializers,
  ...bodyTextSerializers,
  marks: { ...marks, link: linkMark(handleLinkPress) },
  types: {
    ...commonSerializers.types,
    ...(isMobile && { image: MobileFigure, figure: MobileFigure }),
    // Not a component, but the function that makes one.
    video: VideoSerializer(handleOpenVideo),
  },
})

const styles = StyleSheet.create({ callout: { marginVertical: 16 }, topLevelList: { marginBottom: 8 } })
