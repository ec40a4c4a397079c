/*
 * Builds a fallback page from the default options alone, borrowing the top bar's title font and
 * back button colour. Retrying is left to the caller, while going back is handled here.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { MIN_TOUCH_TARGET } from '../constants'
import { countStepsBack, goBack } from '../goBack'
import { defaultOptions } from '../options'

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  text: { fontSize: 16, textAlign: 'center' },
  button: { minHeight: MIN_TOUCH_TARGET, justifyContent: 'center', paddingHorizontal: 16 },
})

/** Shown in place of a screen whose code couldn't be loaded, or that has thrown an error while it was rendered. */
export const NotLoadedPage = ({ onTryAgain }: { onTryAgain: () => void }) => {
  const { words, topBar, layout } = defaultOptions.use()
  const { color, fontFamily, fontWeight } = topBar?.title ?? {}
  // The title's `fontSize` is left out, so the texts keep the 16 of `styles.text`.
  const font = [styles.text, { fontFamily, fontWeight }]
  // Called as a function, not rendered as a component: a component type created anew in each
  // render would remount its buttons every time.
  const button = (text: string | undefined, onPress: () => void) => (
    <Pressable role="button" style={styles.button} onPress={onPress}>
      <Text style={[font, { color: topBar?.backButton?.color }]}>{text}</Text>
    </Pressable>
  )
  return (
    <View style={[styles.page, { backgroundColor: layout?.background }]}>
      <Text role="alert" style={[font, { color }]}>
        {words?.notLoaded}
      </Text>
      {button(words?.tryAgain, onTryAgain)}
      {countStepsBack() ? button(words?.back, () => void goBack()) : null}
    </View>
  )
}
