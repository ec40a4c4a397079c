import {
  type PortableTextBlock,
  type PortableTextComponentProps,
  type PortableTextListComponent,
  type PortableTextListItemComponent,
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

const styles = StyleSheet.create({ callout: { marginVertical: 16 }, topList: { marginBottom: 8 } })

const list =
  (isInCalloutBlock: boolean): PortableTextListComponent =>
  ({ value, children }) => (
    <List role="list" style={!isInCalloutBlock && value.level === 1 && styles.topList}>
      {children}
    </List>
  )

const listItem =
  (isInCalloutBlock: boolean): PortableTextListItemComponent =>
  ({ value: { listItem: kind, level = 1, style }, index, children }) =>
    kind === 'bullet' || kind === 'number' ? (
      <SanityListItem
        level={level}
        index={index}
        itemNumber={kind === 'number' ? index + 1 : undefined}
        isInCalloutBlock={isInCalloutBlock}
        color={style}
      >
        {children}
      </SanityListItem>
    ) : null

const Callout = ({ value: { color, title, contents } }: { value: CalloutBlock }) => (
  <View style={styles.callout}>
    <ArticleCallout color={color} title={title} blocks={contents ?? []} serializers={calloutSerializers} />
  </View>
)

const Figure = ({ value }: { value: ImageBlock }) => <FigureBlock value={value} />
const MobileFigure = ({ value }: { value: ImageBlock }) => <FigureBlock value={value} isMobile />

// Everything that the library would draw by itself has a component here, since phones don't know its HTML elements.
const shared = {
  marks,
  hardBreak: false,
  unknownMark: ({ children }) => children,
  unknownType: () => null,
  types: { image: Figure, figure: Figure, calloutBlock: Callout, tableField: TableFieldBlock },
} satisfies Partial<PortableTextReactComponents>

/** Draws what stands in a callout. */
export const calloutSerializers: Partial<PortableTextReactComponents> = {
  ...shared,
  types: { ...shared.types, video: () => null },
  block: ({ value, children }: PortableTextComponentProps<PortableTextBlock>) => (
    <TextBlock value={value} isInCalloutBlock>
      {children}
    </TextBlock>
  ),
  list: list(true),
  listItem: listItem(true),
}

const bodySerializers: Partial<PortableTextReactComponents> = {
  ...shared,
  block: TextBlock,
  list: list(false),
  listItem: listItem(false),
}

interface Handlers {
  isMobile: boolean
  handleOpenVideo: (url: string) => void
  handleLinkPress: (url: string) => void
}

/** Draws the body of an article. Each call makes new components for pictures, videos and links. */
export const serializersFor = ({ isMobile, handleOpenVideo, handleLinkPress }: Handlers) => ({
  ...bodySerializers,
  marks: { ...marks, link: linkMark(handleLinkPress) },
  types: {
    ...shared.types,
    ...(isMobile && { image: MobileFigure, figure: MobileFigure }),
    video: VideoSerializer(handleOpenVideo),
  },
})
