/*
 * Shows a collection as a header above a horizontal carousel. The title serves as the heading and
 * also goes to `mapContentToProps` with each item, which turns the item into the props of its
 * card. The id is used only for the button, so the parent decides what opening the whole
 * collection means. An empty description takes no space.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Carousel } from '@zelto/components/cards/Carousel'
import { type AnalyticsClient } from '@zelto/components/context/clients'
import { Heading4, HelperText } from '@zelto/components/text/textFamily'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { CarouselCard } from './CarouselCard'
import { type ContentCollection, type OpenContent } from './ContentItem'
import { mapContentToProps } from './mapContentToProps'

/**
 * Enough for the longest words of a description, at the default font size. If less is left, the button moves below the texts.
 */
const MIN_TEXTS_WIDTH = 150

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginBottom: 12 },
  texts: { flexGrow: 1, flexShrink: 1 },
  title: { ...getFontFamilyAndWeight('Standard', '700'), lineHeight: 26 },
  compact: { paddingHorizontal: 20 },
})

export interface CollectionProps {
  handleOpenContent: OpenContent
  analyticsClient?: AnalyticsClient
  /**
   * Adds a padding of 20 at both sides here, while `CategoryPage` drops its right margin of 20.
   */
  isCompact?: boolean
}

interface Props extends CollectionProps {
  collection: ContentCollection
  /** Called with the id of the collection. */
  handleSeeAllPressed: (id: string) => void
}

/** A collection as a horizontal carousel, with a button that opens the whole collection. */
export const CarouselRow = ({
  collection: { id, title, description, contents },
  handleSeeAllPressed,
  handleOpenContent,
  analyticsClient,
  isCompact,
}: Props) => {
  // Larger fonts need wider texts before the button fits beside them. At a scale of 2 the texts
  // claim 300, so in a compact row of 320, with 280 inside the padding, the button wraps, and
  // `flexShrink` then narrows the texts to 280.
  const { fontScale } = useWindowDimensions()
  const sidePadding = isCompact && styles.compact
  return (
    <View>
      <View style={[styles.header, sidePadding]}>
        <View style={[styles.texts, { flexBasis: MIN_TEXTS_WIDTH * fontScale }]}>
          <Heading4 style={styles.title}>{title}</Heading4>
          {!!description && <HelperText>{description}</HelperText>}
        </View>
        <Button
          intent="none"
          size="small"
          labelMessage={messages.explorePageSeeAll}
          onPress={() => handleSeeAllPressed(id)}
        />
      </View>
      <Carousel
        carouselItems={contents}
        renderFunction={(item, index) => (
          <CarouselCard
            index={index}
            item={mapContentToProps(title, item, analyticsClient, handleOpenContent, index)}
          />
        )}
        contentContainerStyle={sidePadding}
      />
    </View>
  )
}
