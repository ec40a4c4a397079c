/*
 * Fills a gallery page with progress indicators, placeholders and toasts. The samples that change
 * over time are small components holding their own React state, so pressing a button in one leaves
 * the others alone; the remaining samples pass fixed props. Control runs in a loop in the stateful
 * ones: a button sets the state, the state goes down as props, and the overlay and the toast
 * report back through a callback that resets it. The page object maps titles to functions that
 * return elements, and the stateful samples are returned as component elements so that their hooks
 * belong to an instance of their own.
 */
import { Button } from '@zelto/components/buttons/Button'
import { AnimatedHeight } from '@zelto/components/progress/AnimatedHeight'
import { ConfettiOverlay } from '@zelto/components/progress/ConfettiOverlay'
import { PriorityIndicator } from '@zelto/components/progress/PriorityIndicator'
import { ProgressBar } from '@zelto/components/progress/ProgressBar'
import { ProgressCircle } from '@zelto/components/progress/ProgressCircle'
import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { Spinner } from '@zelto/components/progress/Spinner'
import { Toast } from '@zelto/components/progress/Toast'
import { Body } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * Both inPlace and atBottom are handed to Toast as positionValues. The relative position keeps a
 * toast in the normal flow, which lets several stand below each other in one column, while
 * atBottom sets just the distances to the two sides.
 */
const styles = StyleSheet.create({
  wide: { width: '100%', gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 16 },
  notice: { paddingLeft: 16, paddingVertical: 8 },
  white: { color: 'white' },
  inPlace: { position: 'relative' },
  atBottom: { left: 10, right: 10 },
})

/**
 * One count drives the bar, the circle and the label, so they can't disagree. At the start the bar
 * gets 3 of 4 and the circle 25 * 3 = 75 percent. The factor 25 and the text assume a total of 4,
 * so a different total means changing these too.
 */
const Steps = () => {
  // The count runs from 0 to 4, which is five states, hence the remainder by 5: a press goes from
  // 3 to 4, the next from 4 to (4 + 1) % 5 = 0. A remainder by 4 would skip the complete state.
  const [done, setDone] = useState(3)
  return (
    <View style={styles.wide}>
      <ProgressBar current={done} total={4} />
      <View style={styles.row}>
        <ProgressCircle radius={40} percent={25 * done}>
          <Body>{`${done} / 4`}</Body>
        </ProgressCircle>
        <Button labelMessage={messages.next} onPress={() => setDone((done + 1) % 5)} />
      </View>
    </View>
  )
}

/**
 * Replays the growth by remounting. A new key makes React discard the old AnimatedHeight and mount
 * a fresh one, which starts without the measurements and animation state of the last. With a
 * constant key the button would change nothing, since the other props stay the same.
 */
const Growing = () => {
  const [key, setKey] = useState(0)
  return (
    <View style={styles.wide}>
      <AnimatedHeight key={key} minHeight={20} maxHeight={400}>
        <Body message={messages.tjOverviewCalloutDescription} />
      </AnimatedHeight>
      <Button labelMessage={messages.tryAgain} onPress={() => setKey(key + 1)} />
    </View>
  )
}

/**
 * Two places write the visibility: the button flips it, and the overlay clears it when its
 * animation completes. Without that callback the flag would stay true after a run, and the next
 * press would merely switch it off instead of starting the confetti again. A press during a run
 * sets it to false early.
 */
const Party = () => {
  const [isVisible, setVisible] = useState(false)
  return (
    <View>
      <Button labelMessage={messages.nextStageCongrats} onPress={() => setVisible(!isVisible)} />
      <ConfettiOverlay
        isVisible={isVisible}
        onAnimationComplete={() => setVisible(false)}
        constrainedWidth={280}
        constrainedHeight={300}
      />
    </View>
  )
}

/**
 * The toast doesn't own its open state: the button sets it to true, and the toast can close only
 * by calling handleClose. Pressing the button while it is open sets true again, which React treats
 * as no change.
 */
const Saved = () => {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Button labelMessage={messages.save} onPress={() => setOpen(true)} />
      <Toast
        isOpen={isOpen}
        handleClose={() => setOpen(false)}
        notificationType="success"
        timeoutDuration={4000}
        height={60}
        slideEndPosition={10}
        positionValues={styles.atBottom}
        style={styles.notice}
      >
        <Body message={messages.nextStageCongrats} style={styles.white} />
      </Toast>
    </>
  )
}

/**
 * The samples that map over a list use the value itself as the React key, so a list may not
 * contain the same value twice. In the last toast sample the white text style is applied only when
 * there is a type; the toast without one keeps the text's usual colour.
 */
export const progress: Page = {
  title: 'Progress and toasts',
  samples: {
    'ProgressBar and ProgressCircle': () => <Steps />,
    'ProgressBar: empty, on its way, complete, in other colours': () => (
      <View style={styles.wide}>
        {[0, 1, 3, 4].map(current => (
          <ProgressBar key={current} current={current} total={4} />
        ))}
        <ProgressBar current={2} total={4} colorInProgress="#009C7A" />
      </View>
    ),
    'ProgressCircle: empty to full, thick, in other colours': () => (
      <View style={styles.row}>
        {[0, 30, 50, 80, 100].map(percent => (
          <ProgressCircle key={percent} radius={28} percent={percent}>
            <Body>{percent}</Body>
          </ProgressCircle>
        ))}
        <ProgressCircle radius={28} percent={60} borderWidth={10} />
        <ProgressCircle
          radius={28}
          percent={60}
          animationTime={0}
          color="#017455"
          shadowColor="#D6D9DD"
          bgColor="#E8F2F0"
        />
      </View>
    ),
    // The layout is a tree: an entry with children is a container, and an entry with just a size
    // is a leaf. The first leaf is 48 by 48 with a radius of 24, half its side, which makes it a
    // circle; beside it stands a column of two bars, 180 and 120 wide.
    SkeletonPlaceholder: () => (
      <SkeletonPlaceholder
        layout={{
          flexDirection: 'row',
          padding: 16,
          gap: 16,
          borderWidth: 1,
          borderColor: '#D6D9DD',
          borderRadius: 10,
          children: [
            { width: 48, height: 48, borderRadius: 24 },
            {
              gap: 12,
              children: [
                { width: 180, height: 16 },
                { width: 120, height: 16 },
              ],
            },
          ],
        }}
      />
    ),
    Spinner: () => (
      <View style={styles.row}>
        <Spinner />
        <Spinner size="large" color="#226EAD" />
      </View>
    ),
    // The const assertion keeps the three names as literal types; a plain array would widen them
    // to string. The function returns an array instead of one element, so each row needs its key.
    PriorityIndicator: () =>
      (['red', 'orange', 'green'] as const).map(color => (
        <View key={color} style={styles.row}>
          <PriorityIndicator color={color} />
          <Body>{color}</Body>
        </View>
      )),
    AnimatedHeight: () => <Growing />,
    ConfettiOverlay: () => <Party />,
    'Toast that slides in': () => <Saved />,
    'Toast: success, error, info, and without a type': () => (
      <View style={styles.wide}>
        {(['success', 'error', 'info', undefined] as const).map(type => (
          <Toast
            key={type ?? ''}
            isOpen
            isMobile
            handleClose={() => {}}
            notificationType={type}
            height={60}
            slideEndPosition={0}
            positionValues={styles.inPlace}
            style={styles.notice}
          >
            <Body message={messages.nextStageCongrats} style={type && styles.white} />
          </Toast>
        ))}
      </View>
    ),
  },
}
