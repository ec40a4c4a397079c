/*
 * Draws a patch with name and value for the primitive colours, one sample per ramp.
 */
import { Caption } from '@zelto/components/text/textFamily'
import { designTokens } from '@zelto/tokens/designTokens'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const { color } = designTokens.primitives
const styles = StyleSheet.create({
  colour: { width: 104, gap: 4 },
  patch: { height: 40, borderRadius: 6, borderWidth: 1, borderColor: color.carbonGray300 },
})

/**
 * Object.keys returns string[], so the cast is needed to index color.
 */
const names = Object.keys(color) as (keyof typeof color)[]
/**
 * Removes the digits at the end: carbonGray300 gives carbonGray. A name without them is its own
 * ramp.
 */
const rampOf = (name: string) => name.replace(/\d+$/, '')

/**
 * The Set drops repeated ramps and keeps their first order.
 */
export const colours: Page = {
  title: 'Colours',
  samples: Object.fromEntries(
    [...new Set(names.map(rampOf))].map(ramp => [
      ramp,
      () =>
        names
          .filter(name => rampOf(name) === ramp)
          .map(name => (
            <View key={name} style={styles.colour}>
              <View style={[styles.patch, { backgroundColor: color[name] }]} />
              <Caption>{name}</Caption>
              <Caption>{color[name]}</Caption>
            </View>
          )),
    ]),
  ),
}
