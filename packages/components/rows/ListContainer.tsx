/*
 * Draws one section of a framed list, so that sections placed directly below each other look like
 * a single box. The side borders are there in every case, the two flags add the rounded ends, and
 * a section that isn't the first starts with a dividing line instead. The children go into an
 * inner view with its own padding.
 */
import { type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'

interface Props {
  /**
   * Without either flag a section has only its sides and the divider. A list of one section needs
   * both flags for a closed frame.
   */
  isFirstInList?: boolean
  isLastInList?: boolean
  /**
   * Comes last in the styles of the outer view, so it overrides the frame's own values.
   */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A section of a list with a frame around it. The first section draws the top of the frame, the last one the bottom. */
export const ListContainer = ({ isFirstInList, isLastInList, style, children }: Props) => {
  const theme = useTheme()
  const width = theme.activitiesBorderWidth
  const radius = theme.activitiesBorderRadius
  return (
    <View
      style={[
        {
          width: '100%',
          alignItems: 'center',
          backgroundColor: theme.activitiesBackgroundColor,
          paddingHorizontal: theme.activitiesPadding,
          paddingBottom: theme.standardSpacingSmallMedium,
          borderColor: theme.activitiesBorderColor,
          borderLeftWidth: width,
          borderRightWidth: width,
        },
        isFirstInList && {
          borderTopWidth: width,
          borderTopLeftRadius: radius,
          borderTopRightRadius: radius,
        },
        isLastInList && {
          borderBottomWidth: width,
          borderBottomLeftRadius: radius,
          borderBottomRightRadius: radius,
        },
        style,
      ]}
    >
      {!isFirstInList && (
        <View style={{ width: '100%', borderTopWidth: width, borderTopColor: theme.activitiesBorderColor }} />
      )}
      <View
        style={{
          width: '100%',
          paddingVertical: theme.activitiesInnerPadding,
          marginTop: theme.standardSpacingSmallMedium,
        }}
      >
        {children}
      </View>
    </View>
  )
}
