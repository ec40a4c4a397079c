/*
 * Builds the gallery page for callouts, empty states, a modal, chiclets, badges and links. Most
 * samples are plain elements with fixed props and handlers that do nothing. `Celebration` and
 * `Tags` are components of their own because they need state: one opens and closes a modal, the
 * other removes chiclets from a list. The icon components module is imported without a name, so it
 * is there only for what it does on loading, and an unused import check must not remove it.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Badge } from '@zelto/components/labels/Badge'
import { Chiclet } from '@zelto/components/labels/Chiclet'
import { ChicletCard } from '@zelto/components/labels/ChicletCard'
import { Link } from '@zelto/components/links/Link'
import { PrivacyPolicyLink } from '@zelto/components/links/PrivacyPolicyLink'
import { SupportEmailLink } from '@zelto/components/links/SupportEmailLink'
import { Callout } from '@zelto/components/notices/Callout'
import { EmptyContentFallback } from '@zelto/components/notices/EmptyContentFallback'
import { ModalHalfColor } from '@zelto/components/notices/ModalHalfColor'
import { ThumbsUp } from '@zelto/icons/generatedSvgIcons'
import { BookmarkIcon, WarningIcon } from '@zelto/icons/svgIcons'
import { messages } from '@zelto/translations/messages'
import '@zelto/ui-kit/icons/iconComponents'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * The wider gap separates the empty states, which can bring several texts and buttons each, so
 * that it stays clear where one ends and the next begins.
 */
const styles = StyleSheet.create({
  spaced: { width: '100%', gap: 16 },
  apart: { width: '100%', gap: 48 },
})

const noop = () => {}

/**
 * Shows a button that opens the modal. Without `hasChoice` the secondary button is undefined and
 * the modal gets only its primary one.
 */
const Celebration = ({ hasChoice = false }: { hasChoice?: boolean }) => {
  // Closed at first, so that the modal doesn't cover the gallery before somebody asks for it.
  const [isVisible, setVisible] = useState(false)
  // Shared by the modal's own closing and both of its buttons, so each way out leaves the same
  // state and the modal can be opened again.
  const close = () => setVisible(false)
  return (
    <>
      <Button intent="secondary" labelMessage={messages.gotIt} onPress={() => setVisible(true)} />
      <ModalHalfColor
        isVisible={isVisible}
        onClose={close}
        image={<ThumbsUp width={96} height={96} />}
        titleMessage={messages.pushNotificationsStats}
        descriptionMessage={messages.pushNotificationsCoach}
        primaryButton={{ message: messages.continue, onPress: close }}
        secondaryButton={hasChoice ? { message: messages.notNow, onPress: close } : undefined}
      />
    </>
  )
}

/**
 * Returns a bare array, so the chiclets become direct children of whatever surrounds the sample,
 * and each one needs a key.
 */
const Tags = () => {
  // The names act as identity, both as React keys and when one is removed, so they must differ
  // from one another.
  const [tags, setTags] = useState(['Metformin', 'Lisinopril', 'Atorvastatin'])
  // Dismissing keeps every tag but the pressed one: without 'Lisinopril', the list is 'Metformin'
  // and 'Atorvastatin'. After the last one the array is empty and nothing is rendered; the full
  // list returns only when the component is mounted anew.
  return tags.map(tag => (
    <Chiclet key={tag} label={tag} onDismiss={() => setTags(tags.filter(other => other !== tag))} />
  ))
}

/**
 * The lists of intents, types and colors are marked `as const` so that their items keep literal
 * types. As plain strings they would no longer fit props that accept only certain names. The same
 * items serve as keys, so none may appear twice in a list. Among the empty states, the first two
 * choose a picture by `defaultImageType`, the third brings its own `image`, and the last passes
 * neither.
 */
export const notices: Page = {
  title: 'Notices and labels',
  samples: {
    'Callout, intents': () => (
      <View style={styles.spaced}>
        {(['danger', 'warning', 'success', 'info', 'offer', 'default'] as const).map(intent => (
          <Callout
            key={intent}
            intent={intent}
            title={messages.somethingWentWrong}
            description={messages.tryAgainOrSearchSomethingElseSorry}
          />
        ))}
      </View>
    ),
    'Callout with an icon, links and actions': () => (
      <View style={styles.spaced}>
        {(['danger', 'info'] as const).map(intent => (
          <Callout
            key={intent}
            intent={intent}
            titleIntent="default"
            icon={WarningIcon}
            title={messages.contactSupportHeader}
            description={messages.apiError}
            descriptionLinks={[
              { text: messages.messageCareTeam, anchorId: 'chat' },
              { text: messages.submitSupportRequest, anchorId: 'support' },
            ]}
            onDescriptionLinkClicked={noop}
            primaryActionProps={{ labelMessage: messages.tryAgain, onPress: noop }}
            secondaryActionProps={{ labelMessage: messages.submitSupportRequest, onPress: noop }}
          />
        ))}
      </View>
    ),
    'EmptyContentFallback: nothing found, an error, an own picture, no picture': () => (
      <View style={styles.apart}>
        {(['empty', 'error'] as const).map(type => (
          <EmptyContentFallback
            key={type}
            defaultImageType={type}
            mainText={type === 'empty' ? messages.noSearchResults : messages.somethingWentWrong}
            subText={
              type === 'empty'
                ? messages.trySearchingSomethingElse
                : messages.tryAgainOrSearchSomethingElseSorry
            }
            actions={
              <>
                <Button intent="secondary" labelMessage={messages.messageCareTeam} onPress={noop} />
                <Button
                  intent="secondary"
                  appearance="outline"
                  labelMessage={messages.submitSupportRequest}
                  onPress={noop}
                />
              </>
            }
          />
        ))}
        <EmptyContentFallback
          image={<BookmarkIcon width={48} height={60} />}
          mainText={messages.noBookmarks}
          subText={messages.bookmarksWillBeHere}
        />
        <EmptyContentFallback mainText={messages.notGettingAnswerYouNeed} />
      </View>
    ),
    // Each instance has its own state, so opening the modal with two buttons leaves the other one
    // closed.
    ModalHalfColor: () => (
      <>
        <Celebration />
        <Celebration hasChoice />
      </>
    ),
    Chiclet: () =>
      (['green', 'orange', 'purple', 'red', 'blue'] as const).map(color => (
        <Chiclet key={color} color={color} label={messages.bookmarked} />
      )),
    'Chiclet, to be removed': () => <Tags />,
    ChicletCard: () => <ChicletCard>5 min</ChicletCard>,
    // Covers a digit, a letter, two digits at a larger size, and a small badge without any label.
    Badge: () => (
      <>
        <Badge label="3" />
        <Badge color="orange" label="a" />
        <Badge color="blue" label="12" size={36} />
        <Badge color="pink" size={12} />
      </>
    ),
    Link: () => <Link message={messages.viewBookmarks} onPress={noop} />,
    PrivacyPolicyLink: () => <PrivacyPolicyLink onPress={noop} />,
    // Takes no handler here, unlike the two links above, whose presses are given a function that
    // does nothing.
    SupportEmailLink: () => <SupportEmailLink />,
  },
}
