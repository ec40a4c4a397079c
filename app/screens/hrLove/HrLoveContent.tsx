/*
 * Lays out the scrolling part of the page: a decorative picture, a title card that overlaps it,
 * and three paragraphs. The card comes after the picture, so it is painted on top of it. The
 * header is 10 higher than the picture, so of the card's shift of 28 at most 18 cover the picture.
 */
import { Card } from '@zelto/components/cards/Card'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { Image, StyleSheet, View } from 'react-native'
import { ContentColumn } from '../../components/layout/ContentColumn'

const styles = StyleSheet.create({
  header: { height: 110 },
  picture: { width: '100%', height: 100 },
  texts: { gap: Space[5] },
  // Covers the lower edge of the picture.
  title: { marginTop: -28, padding: Space[4] },
})

export const HrLoveContent = () => (
  <>
    <View aria-hidden style={styles.header}>
      <Image
        source={require('../../static/images/hr_love/hr-love-header-image-desktop.png')}
        resizeMode="cover"
        style={styles.picture}
      />
    </View>
    <ContentColumn fills={false} style={styles.texts}>
      <Card style={styles.title}>
        <AppText bold alignment="center" message={messages.benefitsTeamTitle} />
      </Card>
      <AppText message={messages.benefitsTeamWins} />
      <AppText message={messages.benefitsTeamNote} />
      <AppText message={messages.benefitsTeamGesture} />
    </ContentColumn>
  </>
)
