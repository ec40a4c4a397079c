import { type RecipeContent } from '@zelto/wire/content'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { BookmarkButton } from '../../bookmarks/BookmarkButton'
import { useTheme } from '../../styled'
import { ContentHeader, type TitleProps } from '../ContentHeader'
import { ContentPicture } from '../ContentPicture'
import { Feedback } from '../Feedback'
import { describeRecipe } from './describeRecipe'
import { LINE_COLOR } from './InfoRow'
import { Ingredients } from './Ingredients'
import { Instructions } from './Instructions'
import { NutritionFacts } from './NutritionFacts'
import { PreparationBand } from './PreparationBand'

const styles = StyleSheet.create({
  band: { marginTop: 16 },
  sideBySide: { flexDirection: 'row' },
  column: { flex: 1 },
  leftColumn: { borderRightWidth: 1, borderRightColor: LINE_COLOR },
})

interface Props extends TitleProps {
  data: RecipeContent
  /**
   * For the app, whose page around the recipe has margins of its own: the texts have none, and the picture is as wide as the window.
   * The rest of the layout depends on the width of the window.
   */
  isMobile?: boolean
  /**
   * The id under which the recipe is bookmarked. Not the `id` of the `data`, which is that of the nutrition-data service.
   * Without a `contentId` there is no bookmark button.
   */
  contentId?: string
  bookmarksEnabled?: boolean
  showBookmarkToast?: () => void
}

/**
 * A whole recipe: its picture, how long it takes, its nutrients beside its ingredients, and the instructions. In a narrow window
 * all parts are below each other.
 */
export const Recipe = ({
  data,
  isMobile = false,
  contentId,
  bookmarksEnabled = false,
  showBookmarkToast,
  titleRef,
}: Props) => {
  const { recipeInfoBreakpoint, recipeInfoSectionSpace: space } = useTheme()
  const isNarrow = useWindowDimensions().width < recipeInfoBreakpoint
  const marginHorizontal = isMobile ? 0 : space
  const { id: nutritionDataId, name, previewText, heroImage, instructions } = data
  return (
    <View>
      <ContentHeader title={name} subtitle={previewText} isCentered titleRef={titleRef}>
        {!!contentId && bookmarksEnabled && (
          <BookmarkButton
            contentType="recipe"
            contentId={contentId}
            title={name}
            description={describeRecipe(data)}
            showBookmarkToast={showBookmarkToast}
          />
        )}
      </ContentHeader>
      {!!heroImage?.imageUrl && (
        <ContentPicture
          url={heroImage.imageUrl}
          altText={heroImage.altText}
          themeHeightProp="articleHeaderImageHeight"
          isMobile={isMobile}
        />
      )}
      <View style={styles.band}>
        <PreparationBand recipe={data} isNarrow={isNarrow} />
      </View>
      <View style={[{ marginVertical: space, marginHorizontal }, !isNarrow && styles.sideBySide]}>
        <View style={!isNarrow && [styles.column, styles.leftColumn, { paddingRight: space }]}>
          <NutritionFacts recipe={data} />
        </View>
        <View style={isNarrow ? { marginTop: space } : [styles.column, { paddingLeft: space }]}>
          <Ingredients recipe={data} />
        </View>
      </View>
      {!!instructions?.length && (
        <View style={{ marginVertical: space, marginHorizontal }}>
          <Instructions steps={instructions} />
        </View>
      )}
      {/* For recipes of the nutrition-data service, whose mistakes people can report. */}
      {!!nutritionDataId && <Feedback itemId={nutritionDataId} />}
    </View>
  )
}
