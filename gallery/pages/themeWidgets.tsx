/*
 * Shows the app's theme: text types, font sizes, colours, glyphs and small layout widgets. The
 * sizes, colours and glyphs are read from the theme's own tables, so an entry added there appears
 * here without a change, apart from the sizes, which are cut to a fixed range. The widgets below
 * them are placed in boxes or full-width columns, because their effect shows only against a
 * surrounding size.
 */
import { AppText } from '@zelto/theme/AppText'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Colors } from '@zelto/theme/colors'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize } from '@zelto/theme/fonts'
import { glyphs } from '@zelto/theme/glyphs'
import { GutterView } from '@zelto/theme/GutterView'
import { InterposeView } from '@zelto/theme/InterposeView'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Separator } from '@zelto/theme/Separator'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * The border keeps a patch visible even when its colour equals the background of the page. The
 * fixed width of 104 gives the colours and the glyphs columns of equal width, whatever the length
 * of the name below them.
 */
const styles = StyleSheet.create({
  wide: { width: '100%' },
  box: { width: 80, height: 60, backgroundColor: Colors.carbonGray100 },
  dark: { backgroundColor: Colors.carbonGray700 },
  colour: { width: 104, gap: 4 },
  patch: { height: 32, borderRadius: 6, borderWidth: 1, borderColor: Colors.carbonGray300 },
})

/**
 * The slice takes the entries at index 1 to 10 and leaves out the one at 0. Since i counts from 0
 * within the slice, i + 1 is the index in FontSize again, so the label 1 stands before
 * FontSize[1]. The size is also the React key, so the sizes in that range must differ. In the
 * colour sample each entry gives a name and a value, and the value is put on top of the patch
 * style as its background.
 */
export const themeWidgets: Page = {
  title: 'App: theme',
  largestFont: 1.4,
  samples: {
    'AppText, types': () => (
      <View style={styles.wide}>
        {(['h1', 'h2', 'h3', 'link', 'explanatory'] as const).map(type => (
          <AppText key={type} type={type} message={messages.glucoseReflectionNutritionGuide} />
        ))}
        <AppText message={messages.glucoseReflectionNutritionGuide} />
        <AppText bold message={messages.glucoseReflectionNutritionGuide} />
        <AppText color="ironRed700" alignment="right" size={4} message={messages.next} />
      </View>
    ),
    'Font sizes': () =>
      FontSize.slice(1, 11).map((size, i) => (
        <AppText key={size} style={{ fontSize: size }}>{`${i + 1}: ${size}`}</AppText>
      )),
    'Colours by use': () =>
      Object.entries(Theme).map(([name, backgroundColor]) => (
        <View key={name} style={styles.colour}>
          <View style={[styles.patch, { backgroundColor }]} />
          <AppText size={2}>{name}</AppText>
        </View>
      )),
    'FontIcon, every glyph': () =>
      Object.keys(glyphs).map(name => (
        <View key={name} style={styles.colour}>
          <FontIcon name={name} color={Colors.oxygenBlue700} size={40} />
          <AppText size={2}>{name}</AppText>
        </View>
      )),
    // Each indicator gets a box of 80 by 60, which gives it an area to be centred in. For the
    // light one the dark style comes second in the array, so its background wins over the pale
    // grey of the box and the indicator stands out.
    CenteredActivityIndicator: () => (
      <>
        <View style={styles.box}>
          <CenteredActivityIndicator />
        </View>
        <View style={styles.box}>
          <CenteredActivityIndicator size="large" />
        </View>
        <View style={[styles.box, styles.dark]}>
          <CenteredActivityIndicator size="large" color="light" />
        </View>
      </>
    ),
    'InterposeView, SeparatedList': () => (
      <View style={styles.wide}>
        <InterposeView flexDirection="row" with={<AppText>·</AppText>}>
          <AppText>One</AppText>
          <AppText>Two</AppText>
          <AppText>Three</AppText>
        </InterposeView>
        <SeparatedList space={3} separatorInset={20}>
          <AppText>One</AppText>
          <AppText>Two</AppText>
        </SeparatedList>
      </View>
    ),
    'Separator, GutterView, ContentContainer': () => (
      <View style={styles.wide}>
        <Separator />
        <Separator inset={40} thickness={3} margin={8} color={Colors.oxygenBlue500} />
        <GutterView>
          <AppText>With gutters</AppText>
        </GutterView>
        <ContentContainer maxWidth={200}>
          <AppText>At most 200 wide</AppText>
        </ContentContainer>
      </View>
    ),
  },
}
