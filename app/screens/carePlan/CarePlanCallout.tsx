/*
 * Draws a bordered box around one translated message, in one of two colour schemes. The caller
 * picks the scheme by its key, and the colour names found there are looked up in `Colors` for the
 * box and passed on to `AppText` for the text.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { type ColorName, Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'

/**
 * `satisfies` checks each value against `ColorName` but keeps the literal keys, so `kind` accepts
 * just `default` and `attention`. A new scheme needs all three colours, because the component
 * reads all three.
 */
const KINDS = {
  default: { background: 'oxygenBlue100', border: 'oxygenBlue300', text: 'oxygenBlue900' },
  attention: {
    background: 'phosphorousOrange100',
    border: 'phosphorousOrange300',
    text: 'phosphorousOrange900',
  },
} satisfies Record<string, Record<string, ColorName>>

const styles = StyleSheet.create({
  box: {
    padding: Space[4],
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: Sizes.FORM_ELEMENT_RADIUS,
  },
})

interface Props {
  kind?: keyof typeof KINDS
  text: ZeltoIntlMessage
}

/** A box that explains or points out something in the care plan. */
export const CarePlanCallout = ({ kind = 'default', text }: Props) => {
  const { background, border, text: color } = KINDS[kind]
  return (
    <View style={[styles.box, { backgroundColor: Colors[background], borderColor: Colors[border] }]}>
      <AppText color={color}>{useMessageText(text)}</AppText>
    </View>
  )
}
