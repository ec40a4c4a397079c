/*
 * Stacks an optional picture, heading, text and actions, and leaves out the parts that have
 * nothing to show. Both messages are turned into text before that choice, so a message that yields
 * no words takes no room either. A picture from the caller wins over the built-in illustration,
 * which is looked up by name in a table.
 */
import { NotFound } from '@zelto/icons/illustrations/NotFound'
import { platformName } from '@zelto/platform/name'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Column, Row } from '../layout/layout'
import { Heading4, Label } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { Empty } from './Empty'

const styles = StyleSheet.create({
  block: { width: '100%', gap: 8 },
  illustration: { width: platformName === 'web' ? 310 : 250, maxWidth: '100%', aspectRatio: 1 },
  heading: {
    ...getFontFamilyAndWeight('Standard', '600'),
    fontSize: 22,
    lineHeight: 28,
    textAlign: 'center',
  },
  text: { ...getFontFamilyAndWeight('Standard', '200'), fontSize: 16, lineHeight: 22, textAlign: 'center' },
  actions: { gap: 12, marginTop: 8 },
})

/**
 * The keys are also the public names: adding an entry widens `EmptyStateImageType`. Each entry has
 * to accept a `width` and a `height`, since `DefaultImage` stretches it to its frame.
 */
const ILLUSTRATIONS = { empty: Empty, error: NotFound }

export type EmptyStateImageType = keyof typeof ILLUSTRATIONS

const DefaultImage = ({ type }: { type: EmptyStateImageType }) => {
  // By its type, the key is sure to be found. Adding `undefined` keeps the check below meaningful
  // to the type checker.
  const Illustration: typeof NotFound | undefined = ILLUSTRATIONS[type]
  // Websites without types can pass an unknown type.
  if (!Illustration) return null
  return (
    <View style={styles.illustration}>
      <Illustration width="100%" height="100%" />
    </View>
  )
}

interface Props {
  /** The illustration to show without an `image`. */
  defaultImageType?: EmptyStateImageType
  image?: ReactNode
  mainText?: ZeltoIntlMessage
  subText?: ZeltoIntlMessage
  /** Buttons or links below the texts. */
  actions?: ReactNode
}

/** Shown in place of content that is empty or couldn't be loaded. */
export const EmptyContentFallback = ({ defaultImageType, image, mainText, subText, actions }: Props) => {
  // Both hooks run even for a missing message, because React needs the same hooks in the same
  // order on each render.
  const heading = useMessageText(mainText)
  const text = useMessageText(subText)
  // Only null and undefined fall through to the illustration. An `image` of `false` therefore
  // shows no picture at all.
  const shownImage = image ?? (defaultImageType && <DefaultImage type={defaultImageType} />)
  return (
    <View style={styles.block}>
      {shownImage && <Row justifyContent="center">{shownImage}</Row>}
      {!!heading && <Heading4 style={styles.heading}>{heading}</Heading4>}
      {!!text && <Label style={styles.text}>{text}</Label>}
      {actions && <Column style={styles.actions}>{actions}</Column>}
    </View>
  )
}
