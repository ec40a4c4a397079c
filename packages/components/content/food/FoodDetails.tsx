import { messages } from '@zelto/translations/messages'
import { type FoodItem } from '@zelto/wire/foods'
import { StyleSheet, View } from 'react-native'
import { BookmarkButton } from '../../bookmarks/BookmarkButton'
import { useTheme } from '../../styled'
import { ContentHeader, type TitleProps } from '../ContentHeader'
import { ContentPicture } from '../ContentPicture'
import { Feedback } from '../Feedback'
import { SectionHeading } from '../SectionHeading'
import { InfoRow } from './InfoRow'
import { describeServing, getNutritionPerServing } from './nutritionPerServing'

const styles = StyleSheet.create({ facts: { marginTop: 16 } })

interface Props extends TitleProps {
  data: FoodItem
  /** For the app, whose page around the food has margins of its own: the texts have none, and the picture is as wide as the window. */
  isMobile?: boolean
  /** The id under which the food is bookmarked. Without it there is no bookmark button. */
  contentId?: string
  showBookmarkToast?: () => void
}

/** A plain food, a packaged one or a restaurant meal: its picture, and the nutrients in one serving. */
export const FoodDetails = ({ data, isMobile = false, contentId, showBookmarkToast, titleRef }: Props) => {
  const { foodInfoSectionSpace } = useTheme()
  const { baseFoodData, nutritionalInformation, brandData } = data
  const { id, name, picture } = baseFoodData
  const serving = getNutritionPerServing(nutritionalInformation)
  const unit = nutritionalInformation?.servingSize?.unit
  return (
    <View>
      <ContentHeader title={name} subtitle={brandData?.brandName ?? ''} isCentered titleRef={titleRef}>
        {!!contentId && (
          <BookmarkButton
            contentType="food"
            contentId={contentId}
            title={name}
            description={describeServing(serving)}
            showBookmarkToast={showBookmarkToast}
          />
        )}
      </ContentHeader>
      {!!picture && (
        <ContentPicture url={picture} themeHeightProp="articleHeaderImageHeight" isMobile={isMobile} />
      )}
      <View
        style={[
          styles.facts,
          { paddingVertical: foodInfoSectionSpace, paddingHorizontal: isMobile ? 0 : foodInfoSectionSpace },
        ]}
      >
        <SectionHeading message={messages.nutritionFacts} />
        <InfoRow
          first
          label={messages.servingSize}
          amount={serving.weight}
          servingSize={unit?.label}
          abbreviation={unit?.abbreviation}
        />
        <InfoRow label={messages.totalCarbohydrates} {...serving.carbohydrates} />
        <InfoRow label={messages.protein} {...serving.protein} />
        <InfoRow label={messages.fat} {...serving.fat} />
        <InfoRow label={messages.calorieCount} amount={serving.calories} />
      </View>
      {!!id && <Feedback itemId={id} />}
    </View>
  )
}
