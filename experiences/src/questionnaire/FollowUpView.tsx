/*
 * Fades in a suggestion with a picture, a text and two buttons. The text and the picture scroll,
 * while the buttons stand below the scroll view and stay in sight. One button opens an article and
 * leaves the suggestion open, the other one dismisses it through the parent. Both log their press
 * before they call out, with the same facts.
 */
import { Button } from '@zelto/components/buttons/Button'
import { type AnalyticsClient } from '@zelto/components/context/clients'
import { useTheme } from '@zelto/components/styled'
import { BodySmall, Heading2 } from '@zelto/components/text/textFamily'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver, platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { type ScreenerFollowUp } from '@zelto/wire/screeners'
import { useEffect, useState } from 'react'
import { Animated, Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native'
import { INTRODUCTORY_ARTICLE_ID } from '../contentIds'
import { trackScreenerFollowUpDismissButtonClicked, trackScreenerFollowUpLearnButtonClicked } from './events'
import { openInBrowser } from './openInBrowser'
import { calculateFollowUpViewBodyHeightInPixels, calculateImageDimensionsInPixels } from './sizes'

/**
 * The length of the fade in milliseconds, before `animationDuration` has its say about it.
 */
const FADE_MS = 400
/**
 * The same introductory article for each skill: the path doesn't depend on the suggested activity.
 * It has no leading slash, and a host's `navigationFn` gets it like that.
 */
const ARTICLE_PATH = `discover/content/${INTRODUCTORY_ARTICLE_ID}`

const styles = StyleSheet.create({
  view: { flexGrow: 1, flexShrink: 1, width: '100%' },
  content: { paddingHorizontal: '5%' },
  picture: { alignSelf: 'center', marginVertical: 20, borderRadius: 20 },
  title: { marginBottom: 10 },
  text: { lineHeight: 24 },
  footer: { paddingHorizontal: '5%', borderTopWidth: 2 },
  learn: { marginTop: 10, marginBottom: 5 },
  dismiss: { marginTop: 5, marginBottom: 10 },
})

/** Pictures by the title of the activity that they show. `placeholder` is used for activities without one. */
export type ImageMap = Partial<Record<string, ImageSourcePropType>>

interface Props {
  analyticsClient: AnalyticsClient
  patientActionId: string
  followUpActivity: ScreenerFollowUp
  imageMap: ImageMap
  /** The height of the window … */
  height: number
  /** … and its width. */
  width: number
  /** Opens the article about the skill, by its path. By default it opens outside of the app. */
  navigationFn?: (path: string) => void
  dismissFn: () => void
}

/** Suggests a skill that may help the patient, chosen by the back end from their answers. */
export const FollowUpView = ({
  analyticsClient,
  patientActionId,
  followUpActivity: { actionTitle = '', activityTitle = '' },
  imageMap,
  height,
  width,
  navigationFn = openInBrowser,
  dismissFn,
}: Props) => {
  // The initializer runs on the first render only. A new value on a later render, such as after a
  // change of the window's size, would make the view transparent again and restart the effect
  // below.
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: animationDuration(FADE_MS),
      useNativeDriver: hasNativeDriver,
    })
    fade.start()
    // Ends the fade if the view goes away before it is over.
    return () => fade.stop()
  }, [opacity])
  // The picture goes by `activityTitle`, so "WOOP" finds the entry of that name. A title without
  // an entry falls back to the placeholder, and if the host gave none either, the image is left
  // out.
  const picture = imageMap[activityTitle] ?? imageMap.placeholder
  // Analytics gets the `actionTitle`, not the title that chose the picture. If the back end sent
  // none, the name is an empty string.
  const analytics = { analyticsClient, patientActionId, skillName: actionTitle }
  return (
    <Animated.View
      style={[
        styles.view,
        { opacity, flexBasis: calculateFollowUpViewBodyHeightInPixels(height, platformName) },
      ]}
    >
      {/* With a `tabIndex`, the view can be scrolled by the keyboard. */}
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        {picture && (
          <Image
            accessibilityIgnoresInvertColors
            aria-hidden
            resizeMode="contain"
            source={picture}
            style={[
              styles.picture,
              calculateImageDimensionsInPixels({ screenHeight: height, screenWidth: width }),
            ]}
          />
        )}
        <Heading2 message={messages.screenerFollowUpTitle} style={styles.title} />
        <BodySmall message={messages.screenerFollowUpText} style={styles.text} />
      </ScrollView>
      <View style={[styles.footer, { borderTopColor: useTheme().dividerColor }]}>
        <Button
          intent="secondary"
          labelMessage={messages['behavioralRoviviScreener.labelMessage.openLearnAboutZeltoLifeActivity']}
          onPress={() => {
            trackScreenerFollowUpLearnButtonClicked(analytics)
            navigationFn(ARTICLE_PATH)
          }}
          style={styles.learn}
        />
        <Button
          intent="secondary"
          appearance="outline"
          labelMessage={messages['behavioralRoviviScreener.labelMessage.dismissActivity']}
          onPress={() => {
            trackScreenerFollowUpDismissButtonClicked(analytics)
            // Logged first, since this call may remove the view.
            dismissFn()
          }}
          style={styles.dismiss}
        />
      </View>
    </Animated.View>
  )
}
