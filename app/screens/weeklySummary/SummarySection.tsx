import { Card } from '@zelto/components/cards/Card'
import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** On a narrow phone with large letters, the seven days of a week need nearly the whole width. */
const isNarrow = Sizes.isWindowSm()

const styles = StyleSheet.create({
  card: {
    gap: Space[5],
    marginHorizontal: isNarrow ? Space[3] : Sizes.GUTTER_SIZE_LARGE,
    padding: isNarrow ? Space[4] : Sizes.GUTTER_SIZE_LARGE,
  },
  texts: { gap: Space[3] },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Space[4] },
  title: { flexShrink: 1 },
})

interface Props {
  title: MessageDescriptor
  description?: MessageDescriptor
  icon?: ReactNode
  children: ReactNode
}

/** The card of a section of the weekly summary, with its title. */
export const SummarySection = ({ title, description, icon, children }: Props) => (
  <Card style={styles.card}>
    <View style={styles.texts}>
      <View style={styles.header}>
        <AppText type="h3" maxFontSizeMultiplier={1.3} message={title} style={styles.title} />
        {icon && <View aria-hidden>{icon}</View>}
      </View>
      {description && <AppText size={4} color="carbonGray700" message={description} />}
    </View>
    {children}
  </Card>
)
