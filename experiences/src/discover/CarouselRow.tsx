import { Button } from '@zelto/components/buttons/Button'
import { Carousel } from '@zelto/components/cards/Carousel'
import { type AnalyticsClient } from '@zelto/components/context/clients'
import { BodySmall, HelperText } from '@zelto/components/text/textFamily'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { CarouselCard } from './CarouselCard'
import { type ContentCollection, type OpenContent } from './ContentItem'
import { mapContentToProps } from './mapContentToProps'

/** The room for the longest words of a description. With large texts the button stands below them. */
const TEXTS_WIDTH = 150

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginBottom: 12 },
  texts: { flexGrow: 1, flexShrink: 1 },
  title: getFontFamilyAndWeight('Standard', '700'),
  compact: { paddingHorizontal: 20 },
})

export interface CollectionProps {
  handleOpenContent: OpenContent
  analyticsClient?: AnalyticsClient
  isCompact?: boolean
}

interface Props extends CollectionProps {
  collection: ContentCollection
  handleSeeAllPressed: (id: string) => void
}

/** The first cards of a collection, side by side, and the way to the others. */
export const CarouselRow = ({
  collection: { id, title, description, contents },
  handleSeeAllPressed,
  handleOpenContent,
  analyticsClient,
  isCompact,
}: Props) => {
  const { fontScale } = useWindowDimensions()
  const sides = isCompact && styles.compact
  return (
    <View>
      <View style={[styles.header, sides]}>
        <View style={[styles.texts, { flexBasis: TEXTS_WIDTH * fontScale }]}>
          <BodySmall accessibilityRole="header" style={styles.title}>
            {title}
          </BodySmall>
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
        contentContainerStyle={sides}
      />
    </View>
  )
}
