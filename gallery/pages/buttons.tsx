/*
 * Builds the gallery page for buttons: a title and a record that leads from each sample's name to
 * a function returning its elements. The samples per appearance are generated from the constant
 * lists, the others are written by hand, and both kinds end up in the one record. Of the code here
 * only Loading keeps state; the other samples are drawn from fixed props.
 */
import { Button } from '@zelto/components/buttons/Button'
import { IconButton } from '@zelto/components/buttons/IconButton'
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { Form } from '@zelto/components/forms/Form'
import { ChevronDownSmall, IconEye } from '@zelto/icons/generatedSvgIcons'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * The padding leaves a dark edge around the button, so that a white one can be told from what is
 * behind it.
 */
const styles = StyleSheet.create({
  dark: { padding: 4, backgroundColor: designTokens.primitives.color.carbonGray700 },
})

/**
 * The values double as React keys, so they must differ. Eight intents in four appearances give 32
 * buttons.
 */
const INTENTS = ['primary', 'secondary', 'tertiary', 'pale', 'none', 'success', 'warning', 'danger'] as const
/**
 * Each value becomes part of a sample name, such as 'Button, solid'. A duplicate would be lost, as
 * Object.fromEntries keeps one entry per key.
 */
const APPEARANCES = ['solid', 'outline', 'minimal', 'link'] as const
const SIZES = ['large', 'medium', 'small'] as const

const Loading = () => {
  const [loading, setLoading] = useState(true)
  // The updater form flips the latest state: two calls before the next render turn true to false
  // and back to true.
  return <Button loading={loading} labelMessage={messages.submit} onPress={() => setLoading(is => !is)} />
}

export const buttons: Page = {
  title: 'Buttons',
  samples: {
    ...Object.fromEntries(
      APPEARANCES.map(appearance => [
        `Button, ${appearance}`,
        () =>
          INTENTS.map(intent => (
            // A tertiary button is white.
            <View key={intent} style={intent === 'tertiary' && styles.dark}>
              <Button {...{ intent, appearance }} labelMessage={messages.continue} />
            </View>
          )),
      ]),
    ),
    'Button, sizes': () =>
      SIZES.map(size => <Button key={size} size={size} labelMessage={messages.continue} />),
    'Button, widths': () => (
      <>
        <Button width="wide" labelMessage={messages.continue} />
        <Button width="narrow" labelMessage={messages.continue} />
        <Button width={240} alignLabel="left" labelMessage={messages.continue} />
        <Button width={240} alignLabel="right" labelMessage={messages.continue} />
      </>
    ),
    'Button, disabled': () => <Button disabled labelMessage={messages.continue} />,
    'Button, loading: a press changes it': () => <Loading />,
    'Button with icons': () => (
      <Button
        intent="secondary"
        iconBefore={<IconEye color="white" />}
        iconAfter={<ChevronDownSmall width={14} height={12} />}
        labelMessage={messages.continue}
      />
    ),
    IconButton: () =>
      SIZES.map(size => (
        <IconButton
          key={size}
          size={size}
          intent="secondary"
          width="narrow"
          icon={<IconEye color="white" />}
          labelMessage={messages.continue}
        />
      )),
    'SubmitButton, in its form': () => (
      <Form initialValues={{}} onSubmit={() => {}}>
        <SubmitButton labelMessage={messages.submit} />
      </Form>
    ),
  },
}
