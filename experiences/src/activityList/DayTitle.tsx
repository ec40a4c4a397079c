import { useTheme } from '@zelto/components/styled'
import { BodySmall } from '@zelto/components/text/textFamily'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { textLanguage } from '@zelto/utils/messages'
import { type Ref } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { formatDateTitle } from './activityDates'
import { LINE_HEIGHT } from './EntryReading'

const styles = StyleSheet.create({
  // No focus ring, since the title can't be pressed. Browsers only hide their own outline if its style is set too.
  day: { outlineStyle: 'solid', outlineWidth: 0 },
  title: { width: '100%', fontWeight: '600' },
  centered: { textAlign: 'center' },
})

interface Props {
  /** The date: "2024-05-01". */
  day: string
  isCentered: boolean
  ref?: Ref<View>
}

/** The title above the entries of a day, such as "Yesterday". `useNextDayFocus` moves the keyboard's focus to it. */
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
            color: theme.textHeading4Color,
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
