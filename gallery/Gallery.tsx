import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { Body, Heading3, Label } from '@zelto/components/text/textFamily'
import { designTokens } from '@zelto/tokens/designTokens'
import { useSyncExternalStore } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { pages } from './pages'

const { color, space5, space6 } = designTokens.primitives
const styles = StyleSheet.create({
  page: { padding: space5, gap: space6, maxWidth: 600, backgroundColor: color.white },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: space5 },
  link: { color: color.oxygenBlue700 },
  here: { textDecorationLine: 'underline' },
  samples: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 8 },
})

// The address says what is shown, so that it can be passed on: #buttons/es/largest
const subscribe = (changed: () => void) => {
  window.addEventListener('hashchange', changed)
  return () => window.removeEventListener('hashchange', changed)
}
const readAddress = () => window.location.hash.slice(1)

const Link = ({ to, text, isHere }: { to: string[]; text: string; isHere: boolean }) => (
  <Pressable accessibilityRole="link" onPress={() => (window.location.hash = to.join('/'))}>
    <Body style={[styles.link, isHere && styles.here]}>{text}</Body>
  </Pressable>
)

/** Every piece that screens are made of, in every state, in both languages, at the normal and the largest font size. */
export const Gallery = () => {
  const [name = '', language = 'en', size = 'normal'] = useSyncExternalStore(subscribe, readAddress).split(
    '/',
  )
  const page = pages[name] ?? Object.values(pages)[0]!
  const here = name || Object.keys(pages)[0]!
  return (
    <ZeltoContext theme={designTokens.base} locale={language}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.links} accessibilityRole="menu">
          {Object.entries(pages).map(([to, { title }]) => (
            <Link key={to} to={[to, language, size]} text={title} isHere={to === here} />
          ))}
        </View>
        <View style={styles.links}>
          {['en', 'es'].map(to => (
            <Link key={to} to={[here, to, size]} text={to} isHere={to === language} />
          ))}
          {['normal', 'largest'].map(to => (
            <Link key={to} to={[here, language, to]} text={to} isHere={to === size} />
          ))}
        </View>
        <Heading3 accessibilityRole="header">{page.title}</Heading3>
        {/* The browser has no font size that an app could follow, so the texts themselves are enlarged. */}
        {size === 'largest' && <style>{`#samples [dir=auto] { zoom: ${page.largestFont ?? 2} }`}</style>}
        <View nativeID="samples" style={{ gap: space6 }} key={here}>
          {Object.entries(page.samples).map(([label, sample]) => (
            <View key={label}>
              <Label>{label}</Label>
              <View style={styles.samples}>{sample()}</View>
            </View>
          ))}
        </View>
      </ScrollView>
    </ZeltoContext>
  )
}
