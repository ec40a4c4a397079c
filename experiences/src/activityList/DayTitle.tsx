import { useTheme } from '@zelto/components/styled'
import { BodySmall } from '@zelto/components/text/textFamily'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { textLanguage } from '@zelto/utils/messages'
import { type Ref } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { formatDateTitle } from './activityDates'
import { LINE_HEIGHT } from './ActivityEntryRow'

const styles = StyleSheet.create({
  // It can't be pressed, so it gets no ring with the focus.
  day: { outlineStyle: 'solid', outlineWidth: 0 },
  title: { width: '100%', fontWeight: '600' },
  centered: { textAlign: 'center' },
})

interface Props {
  day: string
  isCentered: boolean
  ref?: Ref<View>
}

/** The heading of a day. The focus can go to it. */
export const DayTitle = ({ day, isCentered, ref }: Props) => {
  const theme = useTheme()
  const language = textLanguage(useIntl())
  return (
    <View ref={ref} tabIndex={-1} style={[styles.day, { marginBottom: theme.standardSpacingSmallMedium }]}>
      <BodySmall
        accessibilityRole="header"
        style={[
          styles.title,
          {
            fontSize: theme.activitiesHeaderTextFontSize,
            lineHeight: theme.activitiesHeaderTextFontSize * LINE_HEIGHT,
          },
          isCentered && styles.centered,
        ]}
      >
        {formatDateTitle(day, language, useToday())}
      </BodySmall>
    </View>
  )
}
